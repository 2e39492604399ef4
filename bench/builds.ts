import { exec } from 'node:child_process';
import { globSync, statSync } from 'node:fs';
import path from 'node:path';
import { promisify } from 'node:util';

const run = promisify(exec);

export const FOLDERS = { app: 'dist/bench/app', floor: 'dist/bench/floor' };

function exportForBrowser(project: string, folder: string) {
  return run(`expo export -p web --output-dir "${path.resolve(folder)}"`, {
    cwd: project,
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_DOTENV: '1' },
  });
}

export const exportAppAndFloor = () =>
  Promise.all([exportForBrowser('.', FOLDERS.app), exportForBrowser('bench/floor', FOLDERS.floor)]);

export const exportForPhones = () => run('npm run --silent check:phones');

export function bytecodeBytes(platform: 'android' | 'ios') {
  const [bytecode] = globSync(`dist/phones/_expo/static/js/${platform}/*.hbc`);
  if (!bytecode) throw new Error(`There is no export for ${platform} in dist/phones.`);
  return statSync(bytecode).size;
}

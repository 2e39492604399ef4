// Generates the Android and iOS projects in a throw-away copy, so that no checkout is touched.
import { execSync } from 'node:child_process';
import { cpSync, existsSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

const INPUTS = ['app.config.ts', 'package.json', 'config', 'src/platform/settings', 'src/assets'];
const copy = mkdtempSync(path.join(tmpdir(), 'alderquay-native-'));

try {
  for (const input of INPUTS) cpSync(input, path.join(copy, input), { recursive: true });
  symlinkSync(path.resolve('node_modules'), path.join(copy, 'node_modules'), 'junction');
  execSync('expo prebuild --no-install', {
    cwd: copy,
    stdio: 'inherit',
    env: { ...process.env, ENV: 'adhoc', STAND_INS: '', EXPO_OFFLINE: '1', CI: '1' },
  });

  if (!existsSync(path.join(copy, 'android/app/build.gradle'))) {
    throw new Error('No Android project was generated.');
  }
  const appDelegate = readFileSync(path.join(copy, 'ios/Alderquay/AppDelegate.swift'), 'utf8');
  if (!appDelegate.includes('FirebaseApp.configure()')) {
    throw new Error('The iOS project does not start Firebase.');
  }
} finally {
  rmSync(copy, { recursive: true, force: true });
}

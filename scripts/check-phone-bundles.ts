// Exports an "adhoc" build for both phones, and proves that no development tooling is in it.
import { execSync } from 'node:child_process';
import { globSync, readFileSync, statSync } from 'node:fs';

const OUTPUT = 'dist/phones';
const DEVELOPMENT_ONLY =
  /\.stand-in\.|stand-ins\/(handle|localBackend|dialogs\/askInDialog)|local-backend\/|src\/testing\/|graphql-yoga/;
const REAL_SERVICE = 'src/platform/support-chat/index.ts';

execSync(`expo export -p android -p ios --source-maps --output-dir ${OUTPUT}`, {
  stdio: ['ignore', 'ignore', 'inherit'],
  env: { ...process.env, ENV: 'adhoc', STAND_INS: '', EXPO_OFFLINE: '1', EXPO_NO_DOTENV: '1' },
});

for (const platform of ['android', 'ios']) {
  const [bytecode] = globSync(`${OUTPUT}/_expo/static/js/${platform}/*.hbc`);
  if (!bytecode) throw new Error(`No bytecode was exported for ${platform}.`);

  const { sources } = JSON.parse(readFileSync(`${bytecode}.map`, 'utf8')) as { sources: string[] };
  if (!sources.some((source) => source.endsWith(REAL_SERVICE))) {
    throw new Error(`The ${platform} bundle lacks ${REAL_SERVICE}.`);
  }
  const strays = sources.filter((source) => DEVELOPMENT_ONLY.test(source));
  if (strays.length > 0) throw new Error(`The ${platform} bundle holds:\n${strays.join('\n')}`);

  const megabytes = (statSync(bytecode).size / 1e6).toFixed(1);
  console.log(`${platform}: ${megabytes} MB of bytecode, no stand-in, no local backend`);
}

// Exports the browser build that the journeys run against, free of any developer's own settings.
import { execSync } from 'node:child_process';

execSync('expo export -p web --output-dir dist/web', {
  stdio: ['ignore', 'ignore', 'inherit'],
  env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_DOTENV: '1' },
});

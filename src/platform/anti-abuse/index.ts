import { Recaptcha, RecaptchaAction } from '@google-cloud/recaptcha-enterprise-react-native';
import type { AntiAbuse } from './types';

let siteKey: string | undefined;
let client: ReturnType<typeof Recaptcha.fetchClient> | undefined;

export const antiAbuse: AntiAbuse = {
  async start(key) {
    siteKey = key;
    client = Recaptcha.fetchClient(key);
    await client;
  },

  async execute(action) {
    const key = siteKey;
    if (!client || !key) throw new Error('The reCAPTCHA client has not been started');
    // Otherwise an app that started offline could log nobody in until its next start.
    client = client.catch(() => Recaptcha.fetchClient(key));
    return (await client).execute(RecaptchaAction.custom(action));
  },
};

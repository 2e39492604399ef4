import { Recaptcha, RecaptchaAction } from '@google-cloud/recaptcha-enterprise-react-native';
import type { AntiAbuse } from './types';

let client: ReturnType<typeof Recaptcha.fetchClient> | undefined;

export const antiAbuse: AntiAbuse = {
  async start(siteKey) {
    client = Recaptcha.fetchClient(siteKey);
    await client;
  },
  async execute(action) {
    if (!client) throw new Error('The reCAPTCHA client has not been started');
    return (await client).execute(RecaptchaAction.custom(action));
  },
};

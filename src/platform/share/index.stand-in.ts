import { askInDialog } from '../stand-ins/dialogs/askInDialog';
import { standIns } from '../stand-ins/handle';
import type { ShareSheet } from './types';

export const shareSheet: ShareSheet = {
  async open(content) {
    standIns.record('shareSheet.open', content);
    const choice = await askInDialog({
      title: 'Share sheet',
      message: content.message,
      choices: ['Share', 'Dismiss', 'Fail'],
    });
    if (choice === 'Fail') throw new Error('The share sheet failed');
    return { shared: choice === 'Share' };
  },
};

import { askInDialog } from '../stand-ins/dialogs/askInDialog';
import { standIns } from '../stand-ins/handle';
import type { StoreReview } from './types';

export const storeReview: StoreReview = {
  async request() {
    standIns.record('storeReview.request');
    // The stores never tell what the user did with the prompt.
    void askInDialog({
      title: 'App store review',
      message: 'On a phone, the store may ask for a rating here.',
      choices: ['Close review'],
    });
  },
};

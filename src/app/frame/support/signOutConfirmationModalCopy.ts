import { strings } from '@/app/vocabulary';

export const SIGN_OUT_CONFIRMATION_MODAL_COPY = {
  title: strings.CREATE_ACCOUNT.SIGN_OUT_MODAL_TITLE,
  message: strings.CREATE_ACCOUNT.SIGN_OUT_MODAL_MESSAGE,
  buttonText: strings.CREATE_ACCOUNT.SIGN_OUT_MODAL_BUTTON_TEXT,
  leftButtonText: strings.CREATE_ACCOUNT.SIGN_OUT_MODAL_LEFT_BUTTON_TEXT,
};

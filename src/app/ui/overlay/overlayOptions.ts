import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import type { ModalRequestState, SnackbarType } from '@/app/vocabulary';

export interface SnackbarOptions {
  /** A text or an error. Left out, it is the generic error text, which stays until it is closed. */
  body?: unknown;
  /** An error, unless given. */
  type?: SnackbarType;
  /** The type's name, unless given. An empty title draws no line. */
  title?: string;
  /** In milliseconds; 0 stays until it is closed. */
  duration?: number;
  showClose?: boolean;
  showSupportLink?: boolean;
  /** Runs when the timer or the close button dismisses the snackbar. */
  onDismiss?: () => void;
  testID?: string;
}

export interface QueuedSnackbar extends SnackbarOptions {
  id: string;
  queuedAt: number;
  onDismiss: () => void;
}

/** It may return a promise: the modal stays, and ignores presses, until that has settled. */
export type ModalHandler = () => unknown;

export interface ModalOptions {
  image?: ModalRequestState;
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** Drawn under the title. */
  animation?: ReactNode;
  message?: ReactNode;
  /** The message in plain words, for a screen reader, if it holds more than a text. */
  announcement?: string;
  preHighlightMessage?: string;
  /** Follows the message, bold and in the primary colour. */
  highlightMessage?: string;
  postHighlightMessage?: string;
  bottomRightLink?: string;
  bottomRightLinkText?: string;
  buttonText?: string;
  onPress?: ModalHandler;
  /** "Cancel", unless given. */
  leftButtonText?: string;
  /** Shows the left button. Unlike the other handlers, it does not close the modal. */
  onLeftButtonPress?: ModalHandler;
  /** Shows a left button that acts as the close mark does. */
  showLeftButton?: boolean;
  textButtonText?: string;
  onTextButtonPress?: ModalHandler;
  /** Hides the close mark. */
  noClose?: boolean;
  onClose?: ModalHandler;
  onBackdropPress?: ModalHandler;
  footer?: ReactNode;
  testID?: string;
}

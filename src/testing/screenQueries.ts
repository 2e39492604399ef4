import { screen, waitFor } from '@testing-library/react-native';

export const findButton = (name: string | RegExp) => screen.findByRole('button', { name });

/** Waits until the screen's own spinner has gone. */
export const untilLoaded = () =>
  waitFor(() => expect(screen.queryByTestId('screenBusy')).toBeNull());

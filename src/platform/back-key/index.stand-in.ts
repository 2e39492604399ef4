import { BackHandler, Platform } from 'react-native';
import { currentDialog } from '../stand-ins/dialogs/askInDialog';
import { standIns } from '../stand-ins/handle';
import type { BackKey } from './types';

let newestFirst: (() => boolean)[] = [];

standIns.on('backKey', () => {
  if (!newestFirst.some((listener) => listener())) standIns.navigation?.goBack();
});

if (Platform.OS === 'web') {
  // The browser's own Back is the phone's key, once for each click or Enter: it skips any other entry.
  let entry = Number(history.state);
  const addEntry = () => history.pushState(++entry, '');
  addEventListener('click', addEntry, true);
  addEventListener('keydown', ({ key }) => key === 'Enter' && addEntry(), true);
  addEventListener('popstate', ({ state }) => {
    // A vendor's dialog keeps the key to itself. An open `Modal` takes it first: in a browser as Escape,
    // which then gets no further.
    const escape = new KeyboardEvent('keyup', { key: 'Escape', bubbles: true });
    if (Number(state) < entry && !currentDialog()) document.dispatchEvent(escape);
    entry = Number(state);
  });
  addEventListener('keyup', ({ key, isTrusted }) => {
    if (key === 'Escape' && !isTrusted) standIns.emit('backKey', undefined);
  });
}

export const backKey: BackKey = {
  onPress(listener) {
    newestFirst = [listener, ...newestFirst];
    // An Android phone on the stand-ins still has its own key.
    const realKey =
      Platform.OS === 'android'
        ? BackHandler.addEventListener('hardwareBackPress', listener)
        : null;

    return () => {
      realKey?.remove();
      newestFirst = newestFirst.filter((other) => other !== listener);
    };
  },
};

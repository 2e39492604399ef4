/*
 * Lets staff set off the app's overlays by hand: a snackbar of a chosen type, confetti, a modal
 * and the loading veil. The first three go through `useOverlay`; the veil follows a boolean in
 * this component's state.
 */
import { useRef, useState } from 'react';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { Dropdown } from '@/app/ui/controls/dropdown/Dropdown';
import { useLoadingVeil } from '@/app/ui/overlay/useLoadingVeil';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { CustomText } from '@/app/ui/text/CustomText';
import { sleep } from '@/app/ui/timing/sleep';
import { SnackbarType } from '@/app/vocabulary';

/**
 * The enum's keys serve as labels and its values as what `setType` receives.
 */
const SNACKBAR_TYPES = Object.entries(SnackbarType).map(([label, value]) => ({ label, value }));

const TEST_MODAL = {
  noClose: true,
  title: 'This is a test modal',
  message: Array<string>(5).fill('This is a test modal.').join(' '),
  buttonText: 'Close',
};

export function OverlaySimulator() {
  const { enqueueSnackbar, removeSnackbarById, triggerConfetti, openModal } = useOverlay();
  const [type, setType] = useState<SnackbarType>(SnackbarType.Error);
  const [isVeiled, setIsVeiled] = useState(false);
  // A ref and not state, since the id is needed only by the next press and should not cause a
  // render.
  const lastSnackbarId = useRef<string>(undefined);
  useLoadingVeil(isVeiled);

  // Takes down the snackbar of the previous press, if there was one, and pauses 100 ms before
  // showing the next. The new id is kept for the press after that.
  async function simulateSnackbar() {
    if (lastSnackbarId.current) removeSnackbarById(lastSnackbarId.current);
    await sleep(100);
    lastSnackbarId.current = enqueueSnackbar({ type, body: 'This is a test snackbar' });
  }

  // The veil is up for two seconds and then comes down without a further press.
  async function simulateLoading() {
    setIsVeiled(true);
    await sleep(2000);
    setIsVeiled(false);
  }

  return (
    <>
      <CustomText role="heading" large semiBold mb1>
        Snackbars
      </CustomText>
      <Dropdown
        aria-label="Snackbar type"
        openDirection="TOP"
        items={SNACKBAR_TYPES}
        value={type}
        onSelectItem={({ value }) => setType(value)}
      />
      <AppButton py1 title="🍫 Simulate Snackbar 🍫" onPress={simulateSnackbar} />
      <AppButton py1 title="🎊 Simulate Confetti 🎊" onPress={triggerConfetti} />
      <AppButton py1 title="🆗 Simulate Modal 🆗" onPress={() => openModal(TEST_MODAL)} />
      <AppButton py1 title="⏱️ Simulate Loading ⏱️" onPress={simulateLoading} />
    </>
  );
}

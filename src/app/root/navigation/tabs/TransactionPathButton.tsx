import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { Block } from '@/app/ui/layout/Block';
import { useAnnouncement } from '@/app/ui/text/useAnnouncement';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { Navigation, strings } from '@/app/vocabulary';
import { RisingSheet } from './RisingSheet';

const PATHS = [
  {
    title: strings.TRANSACTION_PATH_BUTTONS.MOVE_MONEY,
    flow: Navigation.MoveFundsFlow,
    testID: 'moveMoneyPathButton',
  },
  {
    title: strings.TRANSACTION_PATH_BUTTONS.INVEST,
    flow: Navigation.InvestmentFlow,
    testID: 'investPathButton',
  },
];

interface TransactionPathButtonProps {
  isOpen: boolean;
  closeBottomSheet: () => void;
}

/** The sheet that offers the two ways to put money to work. */
export function TransactionPathButton({ isOpen, closeBottomSheet }: TransactionPathButtonProps) {
  const navigation = useAppNavigation();
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  useAnnouncement(isOpen ? PATHS.map(({ title }) => title).join(', ') : undefined);

  return (
    <RisingSheet isOpen={isOpen} onClose={closeBottomSheet}>
      <Block row mx3 style={[styles.row, { paddingBottom: insets.bottom }]}>
        {PATHS.map(({ title, flow, testID }) => (
          <AppButton
            key={flow}
            title={title}
            testID={testID}
            containerStyle={styles.buttonContainer}
            style={styles.button}
            onPress={() => {
              closeBottomSheet();
              navigation.navigate(flow);
            }}
          />
        ))}
      </Block>
    </RisingSheet>
  );
}

const useStyles = makeStyles(({ sizes }) => ({
  row: { gap: sizes.base * 2, marginBottom: sizes.base * 12 },
  buttonContainer: { flex: 1 },
  button: { minHeight: sizes.base * 6 },
}));

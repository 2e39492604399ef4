import Clock from 'lucide-react-native/icons/clock';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { HeaderButton } from '@/app/ui/header/HeaderButton';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { Navigation, strings } from '@/app/vocabulary';
import { useRecurringFTLinkedInvestmentsSchedules } from '../schedules/useRecurringFTLinkedInvestmentsSchedules';
import { useRecurringTransferSchedules } from '../schedules/useRecurringTransferSchedules';

const NAME = strings.TRANSFERS.RECURRING_TRANSFERS_AND_INVESTMENTS;

/** The header button that counts everything that recurs, and opens the list of it. */
export function TransferAndInvestmentsPendant() {
  const navigation = useAppNavigation();
  const { colors } = useTheme();
  const styles = useStyles();
  const transfers = useRecurringTransferSchedules();
  const investments = useRecurringFTLinkedInvestmentsSchedules();
  const count =
    transfers.isKnown && investments.isKnown
      ? transfers.recurringTransferSchedules.length +
        investments.recurringFtLinkedInvestmentSchedules.length
      : 0;

  return (
    <HeaderButton
      testID="transferAndInvestmentsPendant"
      aria-label={count > 0 ? `${NAME} (${count})` : NAME}
      onPress={() => navigation.navigate(Navigation.TransfersAndInvestments)}
    >
      <Block alignCenter justifyCenter style={styles.disc}>
        <Clock size={24} strokeWidth={1.75} color={colors.bodyTextInverse} />
        {count > 0 && (
          <Block alignCenter justifyCenter style={styles.badge}>
            <CustomText small inverseColors isAdaptive={false}>
              {count}
            </CustomText>
          </Block>
        )}
      </Block>
    </HeaderButton>
  );
}

const useStyles = makeStyles(({ colors }) => ({
  disc: { width: 40, height: 40, borderRadius: 20, backgroundColor: colors.primary },
  badge: {
    position: 'absolute',
    top: 22,
    right: -6,
    minWidth: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: colors.background,
    backgroundColor: colors.primary,
  },
}));

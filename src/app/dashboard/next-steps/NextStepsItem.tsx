import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Spinner } from '@/app/ui/buttons/Spinner';
import { Touchable } from '@/app/ui/buttons/Touchable';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { OnboardingNextStepsState } from '@/app/vocabulary';
import { nextStepsItemCopy, type Step } from './checklist';
import { DashedConnector } from './DashedConnector';
import { NextStepIcon, STEP_ICON_SIZE } from './NextStepIcon';
import { useNextSteps } from './useNextSteps';

interface NextStepsItemProps extends Step {
  /** Marks the row that ends the list, under which no connector is drawn. */
  isShowTrailingLine: boolean;
}

export function NextStepsItem({ isShowTrailingLine, ...step }: NextStepsItemProps) {
  const { colors } = useTheme();
  const styles = useStyles();
  const { onPress, loading: busy } = useNextSteps(step.itemType);
  const { header, description } = nextStepsItemCopy(step);
  const isToDo = step.progressState === OnboardingNextStepsState.NotStarted;

  return (
    <>
      <Touchable disabled={!isToDo} busy={busy} onPress={onPress} style={styles.row}>
        <NextStepIcon {...step} />
        <Block flex style={!isToDo && styles.faded}>
          <CustomText unmask semiBold style={styles.header}>
            {header}
          </CustomText>
          {description !== '' && (
            <CustomText unmask light style={styles.description}>
              {description}
            </CustomText>
          )}
        </Block>
        {busy && <Spinner aria-hidden size="small" style={styles.spinner} />}
        {isToDo && !busy && <ChevronRight size={24} color={colors.black} />}
      </Touchable>
      {!isShowTrailingLine && (
        <Block alignCenter style={[styles.connector, styles.faded]}>
          <DashedConnector color={colors.backgroundInverse} />
        </Block>
      )}
    </>
  );
}

const useStyles = makeStyles(({ sizes }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: sizes.base * 1.5 },
  faded: { opacity: 0.5 },
  header: { fontSize: 18, lineHeight: 22 },
  description: { lineHeight: 18 },
  spinner: { flexGrow: 0, width: 24 },
  connector: { width: STEP_ICON_SIZE, height: 30, overflow: 'hidden' },
}));

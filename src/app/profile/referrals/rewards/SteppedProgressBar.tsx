import { View } from 'react-native';
import { ProgressCheckIcon } from '@/app/ui/icons/ProgressCheckIcon';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';

const TRACK_COLOR = '#363636';
const STEP_SIZE = 24;
const BAR_HEIGHT = 8;
const BAR_INSET = 20;

interface SteppedProgressBarProps {
  /** From 0 to 100. */
  progressPercent: number;
  totalSteps: number;
  /** Counted from 0. */
  currentStep: number;
  labels?: readonly string[];
}

export function SteppedProgressBar({
  progressPercent,
  totalSteps,
  currentStep,
  labels,
}: SteppedProgressBarProps) {
  const styles = useStyles();
  const steps = Array.from({ length: totalSteps }, (_, step) => step);

  return (
    <View
      accessible
      role="progressbar"
      aria-label={labels?.[currentStep]}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(progressPercent)}
    >
      {labels && (
        <Block row style={styles.labels}>
          {labels.map((label, step) => (
            <CustomText
              key={label}
              unmask
              flex
              small
              textCenter
              maxFontSizeMultiplier={1.5}
              left={step === 0}
              right={step === totalSteps - 1}
              bold={step === currentStep}
            >
              {label}
            </CustomText>
          ))}
        </Block>
      )}
      <Block row justifyBetween>
        <View style={styles.bar}>
          <View style={[styles.fill, { width: `${progressPercent}%` }]} />
        </View>
        {steps.map((step) => (
          <View key={step} style={[styles.step, step <= currentStep ? styles.done : styles.ahead]}>
            {step <= currentStep && <ProgressCheckIcon />}
          </View>
        ))}
      </Block>
    </View>
  );
}

const useStyles = makeStyles(({ colors }) => ({
  labels: { marginBottom: 4 },
  // The bar runs over the steps that lie ahead, and under those that are done.
  bar: {
    position: 'absolute',
    zIndex: 1,
    top: (STEP_SIZE - BAR_HEIGHT) / 2,
    left: BAR_INSET,
    right: BAR_INSET,
    backgroundColor: TRACK_COLOR,
  },
  fill: { height: BAR_HEIGHT, borderRadius: BAR_HEIGHT / 2, backgroundColor: colors.primary },
  step: {
    width: STEP_SIZE,
    height: STEP_SIZE,
    borderRadius: STEP_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  ahead: { backgroundColor: TRACK_COLOR },
  done: { zIndex: 2, backgroundColor: colors.primary },
}));

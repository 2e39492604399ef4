import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useSignUpForm } from '@/app/frame/drafts/useSignUpForm';
import { useFlow } from '@/app/frame/flows/useFlow';
import { ProjectionChartIllustration } from '@/app/ui/artwork/ProjectionChartIllustration';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { formatCents } from '@/app/ui/format/formatCents';
import { Block } from '@/app/ui/layout/Block';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { CustomText } from '@/app/ui/text/CustomText';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { formatString, strings } from '@/app/vocabulary';
import { StepLayout } from '../steps/StepLayout';
import { StepWordmark } from '../steps/StepWordmark';
import { projectedValueFontSize } from './projectedValueFontSize';

const copy = strings.SIGN_UP.PROJECTION_DISPLAY;
const FINE_PRINT_COLOR = '#7F8092';
const CHART_MARGINS = 80;
const CHART_HEIGHT_RATIO = 0.66;

export function SignUpProjectionDisplay() {
  const { projectionAmountCents } = useSignUpForm();
  const { goToNextStep } = useFlow();
  const { triggerConfetti } = useOverlay();
  const chartWidth = useWindowDimensions().width - CHART_MARGINS;

  useEffect(() => {
    triggerConfetti();
  }, [triggerConfetti]);

  return (
    <StepLayout
      headerCenterComponent={<StepWordmark />}
      message={formatString(
        copy.CHAT_MESSAGE,
        <CustomText unmask noContainer small underline inverseColors>
          {copy.FREE}
        </CustomText>,
      )}
      lockBottomButton
      pinnedBottomComponent={
        <>
          <AppButton
            py1
            testID="continueButton"
            title={copy.BUTTON}
            titleInsert={copy.FREE}
            underlineInsert
            onPress={goToNextStep}
          />
          <CustomText unmask small italic py1 color={FINE_PRINT_COLOR}>
            {copy.FINE_PRINT}
          </CustomText>
        </>
      }
    >
      {projectionAmountCents !== undefined && <ProjectedValue cents={projectionAmountCents} />}
      <ProjectionChartIllustration
        style={[styles.chart, { width: chartWidth, height: chartWidth * CHART_HEIGHT_RATIO }]}
      />
    </StepLayout>
  );
}

function ProjectedValue({ cents }: { cents: number }) {
  const { width } = useWindowDimensions();
  const { sizes } = useTheme();
  const value = formatCents(cents);
  const fontSize = projectedValueFontSize(value, width, sizes.bodyTextJumbo);

  return (
    <Block>
      <CustomText jumbo right isAdaptive={false} style={{ fontSize }}>
        {value}
      </CustomText>
      <CustomText unmask right style={styles.caption}>
        {copy.DETAIL}
      </CustomText>
    </Block>
  );
}

const styles = StyleSheet.create({
  caption: { fontSize: 14, top: -6 },
  chart: { alignSelf: 'center', marginTop: 40 },
});

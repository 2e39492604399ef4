/*
 * Puts a tappable title with an info icon in the projection screen's header. Tapping either part
 * opens the tooltip modal with one explanatory item, built from the shared strings.
 */
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { InfoIcon } from '@/app/ui/cards/InfoIcon';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { Navigation, navigationTitle, strings } from '@/app/vocabulary';

const { HEADER_1, MESSAGE_1 } = strings.TOOLTIP.PROJECTION;

/** The screen's title, which opens the explanation of the chart. */
export function ProjectionTitle() {
  // The size is taken from the theme's header text, and the multiplier limits how much large
  // system text can enlarge it within the header.
  const { sizes } = useTheme();
  const navigation = useAppNavigation();

  // The modal expects a list, so even a single explanation is wrapped in `items`.
  const explain = () =>
    navigation.navigate(Navigation.TooltipModal, {
      items: [{ title: HEADER_1, description: MESSAGE_1 }],
    });

  return (
    <Block row alignCenter justifyCenter isTouchableOpacity hitSlop={8} onPress={explain}>
      <CustomText
        unmask
        semiBold
        mr1
        maxFontSizeMultiplier={sizes.maxFontMultiplier}
        style={{ fontSize: sizes.headerText }}
      >
        {navigationTitle(Navigation.Projection)}
      </CustomText>
      <InfoIcon size={16} />
    </Block>
  );
}

import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { InfoIcon } from '@/app/ui/cards/InfoIcon';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { Navigation, strings } from '@/app/vocabulary';

/** The product's name, which leads to its page. */
export function IndexDashboardTitle() {
  const { sizes } = useTheme();
  const navigation = useAppNavigation();

  return (
    <Block
      row
      alignCenter
      isTouchableOpacity
      hitSlop={sizes.base}
      onPress={() =>
        navigation.navigate(Navigation.CorbelProductDetails, { showBottomChart: true })
      }
    >
      <CustomText unmask xlarge shrink mr1 maxFontSizeMultiplier={sizes.maxFontMultiplier}>
        {strings.INDEX.NAME}
      </CustomText>
      <InfoIcon size={sizes.base * 2} />
    </Block>
  );
}

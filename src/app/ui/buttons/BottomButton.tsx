import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { AppButton, type AppButtonProps } from './AppButton';

/** The taller form of `AppButton`, for the bottom of a screen. */
export function BottomButton({ containerStyle, ...props }: Omit<AppButtonProps, 'style'>) {
  const { sizes } = useTheme();

  return (
    <AppButton
      {...props}
      containerStyle={[{ paddingHorizontal: sizes.base * 5 }, containerStyle]}
      style={{ minHeight: sizes.bottomButtonMinHeight }}
    />
  );
}

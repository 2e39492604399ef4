import { View } from 'react-native';
import { Pressable } from '@/app/ui/buttons/Pressable';
import { CloseIcon } from '@/app/ui/icons/CloseIcon';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';

interface BannerProps {
  message: string;
  ctaText: string;
  onPress: () => void;
  onDismiss?: () => void;
}

/** The invitation to turn notifications on, in the form that sits above a screen's content. */
export function Banner({ message, ctaText, onPress, onDismiss }: BannerProps) {
  const { colors } = useTheme();
  const styles = useStyles();

  return (
    <View style={styles.banner}>
      <View style={styles.firstRow}>
        <CustomText flex color={colors.bodyTextInverse}>
          {message}
        </CustomText>
        {onDismiss && (
          <Pressable role="button" aria-label="Dismiss" hitSlop={14} onPress={() => onDismiss()}>
            <CloseIcon color={colors.bodyTextInverse} style={styles.closeIcon} />
          </Pressable>
        )}
      </View>
      <CustomText bold underline role="button" color={colors.bodyTextInverse} onPress={onPress}>
        {ctaText}
      </CustomText>
    </View>
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  banner: {
    width: '100%',
    gap: sizes.base,
    padding: sizes.base * 2,
    borderWidth: 2,
    borderRadius: 8,
    borderColor: colors.primary,
    backgroundColor: colors.primaryTranslucent,
  },
  firstRow: { flexDirection: 'row', alignItems: 'flex-start', gap: sizes.base * 2 },
  closeIcon: { width: 16, height: 16 },
}));

import { StyleSheet, Text, useWindowDimensions } from 'react-native';
import { TextButton } from '@/app/ui/buttons/TextButton';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { formatString, strings } from '@/app/vocabulary';

const NARROW_BELOW = 400;

export function ResendLine({ onPress }: { onPress: () => void }) {
  const { colors } = useTheme();
  const isNarrow = useWindowDimensions().width < NARROW_BELOW;

  return (
    <TextButton
      unmask
      textCenter
      px3={isNarrow}
      px5={!isNarrow}
      style={styles.line}
      onPress={onPress}
    >
      {formatString(
        strings.SECURITY.RESEND_PROMPT,
        <Text style={[styles.link, { color: colors.hyperlink }]}>
          {strings.SECURITY.RESEND_CODE}
        </Text>,
      )}
    </TextButton>
  );
}

const styles = StyleSheet.create({
  line: { fontSize: 14 },
  link: { textDecorationLine: 'underline' },
});

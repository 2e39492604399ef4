import type { ReactNode } from 'react';
import { useWindowDimensions, type StyleProp, type TextStyle } from 'react-native';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { useAnnouncement } from '@/app/ui/text/useAnnouncement';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { ErrorCircleIcon } from './ErrorCircleIcon';

interface TextInputHintProps {
  /** Draws `errorText`, or else the children, as an error with its icon. */
  errorHint?: boolean;
  errorText?: string;
  /** Lets session replay record the text, if its wording is fixed. */
  unmask?: boolean;
  /** Draws a plain hint in the error colour. */
  isError?: boolean;
  noPadding?: boolean;
  isAdaptive?: boolean;
  style?: StyleProp<TextStyle>;
  testID?: string;
  children?: ReactNode;
}

/** The line of help or error text under a field. With no text it keeps its height. */
export function TextInputHint({
  errorHint,
  errorText,
  unmask,
  isError,
  noPadding = true,
  isAdaptive,
  style,
  testID,
  children,
}: TextInputHintProps) {
  const { colors, sizes } = useTheme();
  const styles = useStyles();
  const { width } = useWindowDimensions();
  const error = errorHint && (errorText || children);
  useAnnouncement(typeof error === 'string' ? error : undefined);

  if (error) {
    return (
      <Block
        row
        pl2={!noPadding}
        role="alert"
        accessible
        testID={testID}
        style={[styles.row, style]}
      >
        <ErrorCircleIcon color={colors.error} style={styles.icon} />
        <CustomText unmask={unmask} italic shrink isAdaptive={isAdaptive} style={styles.error}>
          {error}
        </CustomText>
      </Block>
    );
  }

  return (
    <CustomText
      // An empty line keeps its height, but VoiceOver would stop at it and say nothing.
      accessible={children ? undefined : false}
      unmask={unmask}
      left
      testID={testID}
      isAdaptive={isAdaptive}
      maxFontSizeMultiplier={1.4}
      color={isError ? colors.error : colors.bodyTextLight}
      style={[styles.plain, { maxWidth: width - sizes.base * 2 }, style]}
    >
      {children}
    </CustomText>
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  row: { marginTop: 2 },
  icon: { width: 14, height: 14, marginTop: 2, marginRight: 5 },
  error: { color: colors.error, fontSize: sizes.inputHintText, lineHeight: 18 },
  plain: {
    width: '100%',
    minHeight: sizes.bodyTextLarge,
    fontSize: sizes.inputHintText,
    lineHeight: sizes.bodyTextLarge,
  },
}));

import { useState, type ReactNode } from 'react';
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { Block, type BlockProps } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { useFontScale } from '@/app/ui/theme/useFontScale';
import { CaretIcon } from './CaretIcon';

interface SectionControl {
  'aria-expanded': boolean;
  onPress: () => void;
}

interface SectionHeaderProps extends BlockProps {
  title?: string;
  rightTitle?: string;
  /** Lets session replay record the title, if its wording is fixed. */
  unmask?: boolean;
  /** Stands in place of both titles. */
  customContent?: ReactNode;
  subSectionHeader?: boolean;
  /** For a caller that keeps the state itself, and changes it in `onPress`. */
  expanded?: boolean;
  /** Its colour is the caret's too. */
  textStyle?: StyleProp<TextStyle>;
  /** Puts the row inside a control of the caller's, such as a `SwipeableRow`. */
  renderControl?: (row: ReactNode, control: SectionControl) => ReactNode;
}

/** A row that shows and hides its children. It starts collapsed. */
export function SectionHeader({
  title,
  rightTitle,
  unmask,
  customContent,
  subSectionHeader,
  expanded,
  textStyle,
  renderControl,
  onPress,
  children,
  ...blockProps
}: SectionHeaderProps) {
  const { colors, sizes } = useTheme();
  const styles = useStyles();
  const { imageScale } = useFontScale();
  const [isToggledOpen, setIsToggledOpen] = useState(false);
  const isExpanded = expanded ?? isToggledOpen;

  const caretWidth = sizes.base * imageScale;
  const caretColor = textStyle ? StyleSheet.flatten(textStyle)?.color : colors.buttonTextDark;

  function toggle() {
    onPress?.();
    setIsToggledOpen(!isExpanded);
  }

  const control = { 'aria-expanded': isExpanded, onPress: toggle };
  const row = (
    <Block
      row
      alignCenter
      ml2
      isTouchableOpacity
      {...(!renderControl && control)}
      style={subSectionHeader && styles.subSection}
    >
      <CaretIcon
        fill={typeof caretColor === 'string' ? caretColor : undefined}
        style={[{ width: caretWidth, height: caretWidth / 2 }, !isExpanded && styles.collapsed]}
      />
      {customContent ?? (
        <>
          <CustomText
            bold={!subSectionHeader}
            unmask={unmask}
            my1
            flex
            numberOfLines={1}
            style={[styles.title, textStyle]}
          >
            {title}
          </CustomText>
          {rightTitle ? (
            <CustomText bold mr2 style={[styles.title, textStyle]}>
              {rightTitle}
            </CustomText>
          ) : null}
        </>
      )}
    </Block>
  );

  return (
    <Block {...blockProps}>
      {renderControl ? renderControl(row, control) : row}
      {isExpanded && children}
    </Block>
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  subSection: {
    paddingLeft: sizes.base * 3 + 2,
    paddingVertical: sizes.base / 2,
    backgroundColor: colors.backgroundAltInverse,
  },
  collapsed: { transform: [{ rotate: '270deg' }] },
  title: { marginLeft: sizes.base * 2, color: colors.buttonTextDark },
}));

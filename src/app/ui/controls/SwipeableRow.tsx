import { useRef, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { Pressable } from '@/app/ui/buttons/Pressable';
import { Spinner } from '@/app/ui/buttons/Spinner';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { useTheme } from '@/app/ui/theme/ThemeProvider';

const FADE_IN_DISTANCE = 75;

export interface SwipeAction {
  title: string;
  onPress: () => void;
  backgroundColor: string;
  borderColor?: string;
  /** The title's colour; white by default. */
  color?: string;
  /** Draws a spinner in place of the title, and ignores presses. */
  loading?: boolean;
  testID?: string;
}

interface SwipeableRowProps {
  /** Revealed at the right, in this order, by a swipe, or by a press if there is no `onPress`. */
  actions: readonly SwipeAction[];
  /** A press on the row's face, which must hold no control of its own. */
  onPress?: () => void;
  /** For a press that opens and closes a section. */
  'aria-expanded'?: boolean;
  /** Leaves out the line under the row. */
  lastItem?: boolean;
  /** The face's colour, which hides the actions; the page's by default. */
  backgroundColor?: string;
  testID?: string;
  children: ReactNode;
}

export function SwipeableRow({
  actions,
  onPress,
  'aria-expanded': isExpanded,
  lastItem,
  backgroundColor,
  testID,
  children,
}: SwipeableRowProps) {
  const { colors } = useTheme();
  const rowRef = useRef<SwipeableMethods>(null);
  // A browser ends a mouse drag with a click, which must not count as a press.
  const isSwiped = useRef(false);

  function run(action: SwipeAction | undefined) {
    if (!action || action.loading) return;
    rowRef.current?.close();
    action.onPress();
  }

  return (
    <Block divider={!lastItem} testID={testID}>
      <Swipeable
        ref={rowRef}
        overshootRight={false}
        onSwipeableOpenStartDrag={() => (isSwiped.current = true)}
        onSwipeableWillOpen={() => (isSwiped.current = true)}
        onSwipeableClose={() => (isSwiped.current = false)}
        childrenContainerStyle={{ backgroundColor: backgroundColor ?? colors.background }}
        renderRightActions={(_, translation) => (
          <RevealedActions
            actions={actions}
            translation={translation}
            onPress={run}
            onFocus={() => rowRef.current?.openRight()}
          />
        )}
      >
        <Pressable
          role={onPress ? 'button' : 'group'}
          // The Tab key reaches the actions, which come before the face, and reveals them.
          tabIndex={onPress ? 0 : -1}
          aria-expanded={isExpanded}
          accessibilityActions={actions.map(({ title }) => ({ name: title, label: title }))}
          onAccessibilityAction={({ nativeEvent }) =>
            run(actions.find(({ title }) => title === nativeEvent.actionName))
          }
          onPress={() => {
            if (isSwiped.current) return;
            if (onPress) onPress();
            else rowRef.current?.openRight();
          }}
        >
          {children}
        </Pressable>
      </Swipeable>
    </Block>
  );
}

interface RevealedActionsProps {
  actions: readonly SwipeAction[];
  translation: SharedValue<number>;
  onPress: (action: SwipeAction) => void;
  /** The keyboard's focus has reached an action, which may still be covered. */
  onFocus: () => void;
}

function RevealedActions({ actions, translation, onPress, onFocus }: RevealedActionsProps) {
  const { colors } = useTheme();
  const fade = useAnimatedStyle(() => ({
    opacity: Math.min(1, Math.abs(translation.get()) / FADE_IN_DISTANCE),
  }));

  return (
    <Animated.View style={[styles.actions, fade]}>
      {actions.map((action) => {
        const { title, backgroundColor, borderColor, loading } = action;
        const color = action.color ?? colors.white;
        return (
          <Block
            key={title}
            isTouchableOpacity
            aria-label={title}
            aria-busy={loading}
            testID={action.testID}
            onFocus={onFocus}
            onPress={() => onPress(action)}
            style={[
              styles.action,
              { backgroundColor, borderColor: borderColor ?? backgroundColor },
            ]}
          >
            {loading ? (
              <Spinner size="small" color={color} />
            ) : (
              <CustomText unmask medium color={color} maxFontSizeMultiplier={1.2}>
                {title}
              </CustomText>
            )}
          </Block>
        );
      })}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row' },
  action: { width: 80, alignItems: 'center', justifyContent: 'center', borderWidth: 1 },
});

import { Animated, StyleSheet } from 'react-native';
import { Pressable } from '@/app/ui/buttons/Pressable';
import { CustomText } from '@/app/ui/text/CustomText';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import type { TabBarItem } from './tabBarItems';
import { MOVE_MS, useAnimatedTarget } from './useAnimatedTarget';

const ICON_RETURN_MS = 200;

interface TabProps {
  tab: TabBarItem;
  active: boolean;
  onPress: () => void;
}

/** The active tab's icon fades out of the bar, because it rides in the raised circle. */
export function Tab({ tab, active, onPress }: TabProps) {
  const { colors } = useTheme();
  const opacity = useAnimatedTarget(active ? 0 : 1, {
    from: 0,
    duration: active ? MOVE_MS : ICON_RETURN_MS,
  });

  return (
    <Pressable
      role="tab"
      aria-label={tab.name}
      aria-selected={active}
      testID={tab.testID}
      onPress={onPress}
      style={styles.tab}
    >
      <Animated.View style={{ opacity }}>
        <tab.Icon size={20} color={colors.bodyTextInverse} opacity={0.8} />
      </Animated.View>
      <CustomText xsmall unmask color={colors.bodyTextInverse}>
        {tab.name}
      </CustomText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tab: { flex: 1, alignItems: 'center', justifyContent: 'space-between', paddingTop: 6 },
});

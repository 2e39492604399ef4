import { Animated, View } from 'react-native';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import type { TabBarItem } from './tabBarItems';
import { useAnimatedTarget } from './useAnimatedTarget';

interface ActiveTabCircleProps {
  tabs: TabBarItem[];
  activeIndex: number;
  /** Raising it fades the active icon in anew. */
  replayCount: number;
}

export function ActiveTabCircle({ tabs, activeIndex, replayCount }: ActiveTabCircleProps) {
  const styles = useStyles();

  return (
    <View key={replayCount} style={styles.circle}>
      {tabs.map((tab, index) => (
        <FadingIcon key={tab.navigate} tab={tab} active={index === activeIndex} />
      ))}
    </View>
  );
}

function FadingIcon({ tab, active }: { tab: TabBarItem; active: boolean }) {
  const { colors } = useTheme();
  const styles = useStyles();
  const opacity = useAnimatedTarget(active ? 1 : 0, { from: 0 });

  return (
    <Animated.View style={[styles.icon, { opacity }]}>
      <tab.Icon size={25} color={colors.bodyTextInverse} />
    </Animated.View>
  );
}

const useStyles = makeStyles(({ colors }) => ({
  circle: {
    width: 50,
    height: 50,
    borderRadius: 25,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.activeTab,
  },
  icon: { position: 'absolute' },
}));

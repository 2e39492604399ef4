import { useState } from 'react';
import { Animated, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TAB_BAR } from '@/app/frame/navigation/TabBarClearance';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { ActiveTabCircle } from './ActiveTabCircle';
import { NotchedBar } from './NotchedBar';
import { Tab } from './Tab';
import type { TabBarItem } from './tabBarItems';
import { useAnimatedTarget } from './useAnimatedTarget';

interface TabBarProps {
  tabs: TabBarItem[];
  activeIndex: number;
  onPressTab: (tab: TabBarItem) => void;
}

/** A bar whose notch and raised circle slide to the active tab. */
export function TabBar({ tabs, activeIndex, onPressTab }: TabBarProps) {
  const styles = useStyles();
  const window = useWindowDimensions();
  const bottomSpace = useSafeAreaInsets().bottom + TAB_BAR.gap;
  const [measuredWidth, setMeasuredWidth] = useState(0);
  const [replayCount, setReplayCount] = useState(0);

  const width = measuredWidth || window.width;
  const tabWidth = width / tabs.length;
  const position = useAnimatedTarget(activeIndex);
  const slide = { transform: [{ translateX: Animated.multiply(position, tabWidth) }] };

  function press(tab: TabBarItem) {
    if (tab === tabs[activeIndex]) setReplayCount(replayCount + 1);
    onPressTab(tab);
  }

  return (
    <View
      style={styles.container}
      onLayout={({ nativeEvent }) => setMeasuredWidth(nativeEvent.layout.width)}
    >
      <View aria-hidden style={styles.shape}>
        <Animated.View style={[{ marginLeft: -width, width: 2 * width }, slide]}>
          <NotchedBar barWidth={width} tabWidth={tabWidth} />
        </Animated.View>
      </View>
      <Animated.View aria-hidden style={[styles.circleTrack, { width: tabWidth }, slide]}>
        <ActiveTabCircle tabs={tabs} activeIndex={activeIndex} replayCount={replayCount} />
      </Animated.View>
      <View role="tablist" style={styles.tabs}>
        {tabs.map((tab, index) => (
          <Tab
            key={tab.navigate}
            tab={tab}
            active={index === activeIndex}
            onPress={() => press(tab)}
          />
        ))}
      </View>
      <View style={[styles.bottomStrip, { height: bottomSpace }]} />
    </View>
  );
}

const useStyles = makeStyles(({ colors }) => ({
  container: { position: 'absolute', left: 0, right: 0, bottom: -1 },
  shape: { position: 'absolute', left: 0, right: 0, top: 0, overflow: 'hidden' },
  circleTrack: {
    position: 'absolute',
    top: -TAB_BAR.circleLift,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  tabs: { flexDirection: 'row', height: TAB_BAR.height },
  bottomStrip: { backgroundColor: colors.tabBarBackground },
}));

import { useRef, type PointerEvent } from 'react';
import { ActivityIndicator, type RefreshControlProps } from 'react-native';
import { makeStyles } from '@/app/ui/theme/makeStyles';

const PULL_DISTANCE = 100;

/** The browser's `RefreshControl` does nothing. Here a drag down from the top of the page refreshes. */
export function PullToRefresh({ refreshing, onRefresh, tintColor, children }: RefreshControlProps) {
  const styles = useStyles();
  const pulledFrom = useRef<number | null>(null);

  function startPull({ currentTarget, clientY }: PointerEvent) {
    const scrollView = currentTarget.firstElementChild;
    pulledFrom.current = scrollView?.scrollTop === 0 ? clientY : null;
  }

  function endPull({ clientY }: PointerEvent) {
    const distance = clientY - (pulledFrom.current ?? clientY);
    pulledFrom.current = null;
    if (distance >= PULL_DISTANCE && !refreshing) void onRefresh?.();
  }

  return (
    <div
      onPointerDown={startPull}
      onPointerUp={endPull}
      style={{
        position: 'relative',
        display: 'flex',
        flexDirection: 'column',
        flex: 1,
        minHeight: 0,
      }}
    >
      {children}
      {refreshing && (
        <ActivityIndicator aria-label="Refreshing" color={tintColor} style={styles.indicator} />
      )}
    </div>
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  // It lies over the page, as on Android: a page that moves as a load ends slips from under a press.
  indicator: {
    position: 'absolute',
    top: sizes.base,
    alignSelf: 'center',
    padding: sizes.base,
    borderRadius: sizes.base * 3,
    backgroundColor: colors.white,
    boxShadow: `0 1px 4px ${colors.dropDownBoxShadow}`,
    pointerEvents: 'none',
  },
}));

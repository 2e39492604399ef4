import { useRef, type PointerEvent } from 'react';
import { ActivityIndicator, StyleSheet, type RefreshControlProps } from 'react-native';

const PULL_DISTANCE = 100;

/** The browser's `RefreshControl` does nothing. Here a drag down from the top of the page refreshes. */
export function PullToRefresh({ refreshing, onRefresh, tintColor, children }: RefreshControlProps) {
  const pulledFrom = useRef<number | null>(null);

  function startPull({ currentTarget, clientY }: PointerEvent) {
    const scrollView = currentTarget.lastElementChild;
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
      style={{ display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0 }}
    >
      {refreshing && (
        <ActivityIndicator aria-label="Refreshing" color={tintColor} style={styles.indicator} />
      )}
      {children}
    </div>
  );
}

const styles = StyleSheet.create({ indicator: { paddingVertical: 12 } });

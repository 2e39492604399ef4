import type { ReactNode } from 'react';
import { View } from 'react-native';
import { makeStyles } from '@/app/ui/theme/makeStyles';

/** Lets a banner or a list reach through the page's side insets. */
export function EdgeToEdge({ children }: { children: ReactNode }) {
  const styles = useStyles();
  return <View style={styles.widened}>{children}</View>;
}

const useStyles = makeStyles(({ sizes }) => ({ widened: { marginHorizontal: -sizes.base * 2 } }));

import { makeStyles } from '@/app/ui/theme/makeStyles';
import { strings } from '@/app/vocabulary';
import { Notification } from './Notification';

interface LoadFailureProps {
  /** Without it nothing is drawn. */
  message: string | null | undefined;
  onRetry: () => unknown;
  /** A rounded card, for a screen whose body has margins. */
  inset?: boolean;
}

/** The error strip for a read that has failed. A press asks again. */
export function LoadFailure({ message, onRetry, inset }: LoadFailureProps) {
  const styles = useStyles();
  if (!message) return null;

  return (
    <Notification
      message={message}
      actionText={strings.RESULTS.TRY_AGAIN}
      onPress={() => void onRetry()}
      style={inset && styles.inset}
    />
  );
}

const useStyles = makeStyles(({ sizes }) => ({
  inset: { borderRadius: sizes.base * 2, marginBottom: sizes.base * 2 },
}));

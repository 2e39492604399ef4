import type { ComponentProps } from 'react';
import { Card } from '@/app/ui/cards/Card';
import { makeStyles } from '@/app/ui/theme/makeStyles';

/** A dashboard's card, whose label stays quiet beside its figures. */
export function LabelledCard(props: ComponentProps<typeof Card>) {
  const styles = useStyles();
  return <Card noFlex mt2 labelStyle={styles.label} {...props} />;
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  label: { fontSize: sizes.bodyText, color: colors.bodyTextLight },
}));

import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { StepLayout } from './StepLayout';
import { StepSupportLink } from './StepSupportLink';

/** A step that is answered by pressing one of its children, the `BorderButton`s. */
export function ChoiceStep({ children, ...props }: ComponentProps<typeof StepLayout>) {
  return (
    <StepLayout pinnedBottomComponent={<StepSupportLink />} {...props}>
      <View style={styles.choices}>{children}</View>
    </StepLayout>
  );
}

const styles = StyleSheet.create({ choices: { alignItems: 'center', gap: 16, marginTop: 16 } });

import { View } from 'react-native';
import { PasswordRuleCheckIcon } from '@/app/ui/icons/PasswordRuleCheckIcon';
import { Block } from '@/app/ui/layout/Block';
import type { LayoutFlags } from '@/app/ui/layout/layoutFlags';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { PASSWORD_STATUS_TEXT, passwordRuleFlags } from './passwordRules';

/** The rules for a new password, with a tick at each one that it meets. */
export function PasswordRuleList({ password, ...layout }: { password: string } & LayoutFlags) {
  const styles = useStyles();
  const isMet = passwordRuleFlags(password);

  return (
    <Block role="list" {...layout}>
      {PASSWORD_STATUS_TEXT.map((label, index) => (
        <Block
          key={label}
          row
          alignCenter
          mb1
          accessible
          role="listitem"
          aria-label={`${label}, ${isMet[index] ? 'met' : 'not met'}`}
        >
          {isMet[index] ? (
            <PasswordRuleCheckIcon style={styles.mark} />
          ) : (
            <View style={[styles.mark, styles.ring]} />
          )}
          <CustomText unmask small shrink light={!isMet[index]}>
            {label}
          </CustomText>
        </Block>
      ))}
    </Block>
  );
}

const useStyles = makeStyles(({ colors }) => ({
  mark: { width: 14, height: 14, marginRight: 10, borderRadius: 7 },
  ring: { borderWidth: 1, borderColor: colors.bodyTextLight },
}));

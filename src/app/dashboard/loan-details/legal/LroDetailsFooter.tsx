/*
 * Closes the loan screen with links to filings and the offering circular, a line that links to the
 * regulator, and a longer legal notice that is mounted only while unfolded. The circular depends
 * on the loan, and the other addresses come straight from settings. Links and bold pieces inside
 * sentences are handed to formatString as elements, so the wording stays in the vocabulary.
 */
import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CaretIcon } from '@/app/ui/cards/CaretIcon';
import { Block } from '@/app/ui/layout/Block';
import { CustomText, type CustomTextProps } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { formatString, strings } from '@/app/vocabulary';
import { settings } from '@/platform/settings';
import type { Loan } from '../Loan';
import { offeringCircularLink } from './legalTerms';

const copy = strings.LRO_DETAILS;

const hostOf = (address: string) => address.replace(/^\w+:\/\/|\/.*$/g, '');

export function LroDetailsFooter({ loan }: { loan: Loan }) {
  const { colors, sizes } = useTheme();
  const styles = useStyles();
  // Added to the bottom padding, so the background reaches the edge of the screen while the text
  // stays clear of the system's area.
  const insets = useSafeAreaInsets();
  const [isUnfolded, setIsUnfolded] = useState(false);

  return (
    <Block
      container
      pt2
      backgroundColor={colors.gray1}
      style={{ paddingBottom: insets.bottom + sizes.base * 2 }}
    >
      <CustomText unmask bold mb1>
        {copy.ALDERQUAY_LROS}
      </CustomText>
      <Link alignStart mb2 link={settings.OFFERING_AMENDMENTS_URL}>
        {copy.SEC_FILINGS}
      </Link>
      <Link alignStart link={offeringCircularLink(loan)}>
        {copy.OFFERING_CIRCULAR}
      </Link>
      <CustomText unmask small mt1>
        {formatString(
          copy.SEC_LINK_COPY,
          <Link noContainer small link={settings.REGULATOR_URL}>
            {hostOf(settings.REGULATOR_URL)}
          </Link>,
        )}
      </CustomText>
      <Block
        row
        alignCenter
        justifyEnd
        py1
        isTouchableOpacity
        aria-expanded={isUnfolded}
        onPress={() => setIsUnfolded(!isUnfolded)}
      >
        <CustomText unmask>{isUnfolded ? copy.SHOW_LESS : copy.SHOW_MORE}</CustomText>
        <CaretIcon style={[styles.caret, isUnfolded && styles.upturned]} />
      </Block>
      {isUnfolded && <LegalNotice />}
    </Block>
  );
}

/**
 * The three inserted elements have to fit the text of FOOTER_COPY in number and order, so a change
 * to that text may need one here.
 */
function LegalNotice() {
  return (
    <CustomText unmask small>
      {formatString(
        copy.FOOTER_COPY,
        <CustomText noContainer small bold>
          {copy.FOOTER_BOLD_1}
        </CustomText>,
        <Link noContainer small link={settings.OFFERING_AMENDMENTS_URL}>
          {copy.ADDITIONAL_OFFERINGS}
        </Link>,
        <CustomText noContainer small bold>
          {copy.FOOTER_BOLD_2}
        </CustomText>,
      )}
    </CustomText>
  );
}

/**
 * The props are spread last, so a caller can override the defaults, colour included.
 */
function Link(props: CustomTextProps) {
  const { colors } = useTheme();
  return <CustomText unmask underline color={colors.inverseColorsLink} {...props} />;
}

const useStyles = makeStyles(() => ({
  caret: { marginLeft: 4 },
  upturned: { transform: [{ rotate: '180deg' }] },
}));

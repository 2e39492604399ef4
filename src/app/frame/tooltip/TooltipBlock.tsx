import type { TooltipModalItem } from '@/app/frame/navigation/params/frame';
import { SupportLink } from '@/app/ui/buttons/SupportLink';
import { UnorderedListItem } from '@/app/ui/controls/UnorderedListItem';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { openWebAddress } from '@/app/ui/text/openWebAddress';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { formatString, strings, TooltipModalSplashImages } from '@/app/vocabulary';
import { CalendarLargeIllustration } from './CalendarLargeIllustration';
import { GetFitGraphIllustration } from './GetFitGraphIllustration';
import { RecurringTransferButton } from './RecurringTransferButton';

export function TooltipBlock({ item }: { item: TooltipModalItem }) {
  const { splashImage, title, description, descriptionList, link, linkText } = item;
  const styles = useStyles();

  return (
    <Block my1>
      {splashImage === TooltipModalSplashImages.GetFitGraph && (
        <GetFitGraphIllustration style={styles.picture} />
      )}
      {splashImage === TooltipModalSplashImages.CalendarLarge && (
        <CalendarLargeIllustration style={styles.picture} />
      )}
      {title ? (
        <CustomText role="heading" bold style={item.superTitle ? styles.superTitle : styles.title}>
          {title}
        </CustomText>
      ) : null}
      {description ? <CustomText>{description}</CustomText> : null}
      {descriptionList?.map((text) => (
        <Block key={text} style={styles.bullet}>
          <UnorderedListItem>
            <CustomText>{text}</CustomText>
          </UnorderedListItem>
        </Block>
      ))}
      {item.cta && <RecurringTransferButton />}
      {item.showContactSupport && (
        <CustomText>
          {formatString(strings.TOOLTIP.CONTACT_SUPPORT_MESSAGE, <SupportLink />)}
        </CustomText>
      )}
      {link && linkText ? (
        <CustomText underline onPress={() => openLink(link)}>
          {linkText}
        </CustomText>
      ) : null}
    </Block>
  );
}

function openLink(link: string) {
  openWebAddress(link).catch((failure: unknown) => console.log('tooltip link error: ', failure));
}

const useStyles = makeStyles(({ sizes }) => ({
  picture: { marginBottom: sizes.base },
  title: { fontSize: sizes.bodyText + 2 },
  superTitle: { fontSize: sizes.bodyText + 9 },
  bullet: { marginTop: 4 },
}));

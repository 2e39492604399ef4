import { Touchable } from '@/app/ui/buttons/Touchable';
import { InfoIcon } from '@/app/ui/cards/InfoIcon';
import { HourglassIcon } from '@/app/ui/icons/HourglassIcon';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import type { CardContent } from './cardContent';

interface AccountItemProps {
  cardHeader: string | null;
  content: CardContent;
  onPress: () => unknown;
}

export function AccountItem({ cardHeader, content, onPress }: AccountItemProps) {
  const styles = useStyles();
  const changesAllowed = content.intent !== 'explainProbation';

  return (
    <Touchable onPress={onPress} style={styles.card}>
      <CustomText bold mr4>
        {cardHeader}
      </CustomText>
      <CustomText light>{content.description}</CustomText>
      {content.alert ? (
        <Block row alignCenter mt1 py1 px2 style={styles.alert}>
          {content.showsHourglass && <HourglassIcon mr1 />}
          <CustomText unmask small flex>
            {content.alert}
          </CustomText>
        </Block>
      ) : null}
      <CustomText unmask={changesAllowed} right mt1 underline={changesAllowed}>
        {content.action}
      </CustomText>
      {!changesAllowed && (
        <Block alignCenter justifyCenter style={styles.info}>
          <InfoIcon />
        </Block>
      )}
    </Touchable>
  );
}

export function AccountItemSkeleton() {
  const styles = useStyles();

  return (
    <Block aria-busy style={styles.card}>
      <CustomText loading />
      <CustomText loading wideBone boneStyle={styles.bone} />
      <CustomText loading alignEnd boneStyle={styles.bone} />
    </Block>
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  card: {
    marginBottom: sizes.base * 2,
    padding: sizes.base * 2,
    borderRadius: 16,
    backgroundColor: colors.cardBackgroundLight,
  },
  alert: { borderRadius: 8, backgroundColor: colors.background },
  info: { position: 'absolute', top: 0, right: 0, width: 44, height: 44 },
  bone: { minHeight: 35 },
}));

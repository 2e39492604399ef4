import { Spinner } from '@/app/ui/buttons/Spinner';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';

/** The column titles over a list of `DayRow`s, and the spinner that waits for them. */
export function DayListHeader({ loading }: { loading: boolean }) {
  const styles = useStyles();

  return (
    <>
      <Block row justifyBetween px2 py1 style={styles.titles}>
        <CustomText unmask bold>
          Date
        </CustomText>
        <CustomText unmask bold>
          Amount
        </CustomText>
      </Block>
      {loading && <Spinner style={styles.spinner} />}
    </>
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  titles: { borderBottomWidth: 1, borderBottomColor: colors.bodyText },
  spinner: { padding: sizes.base * 5 },
}));

import { Touchable } from '@/app/ui/buttons/Touchable';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { RealtimeDatabaseServer } from '@/app/vocabulary';

const HEADING = 'Realtime Database (Firebase)';

interface DatabaseServerPickerProps {
  chosen: string;
  onChoose: (server: RealtimeDatabaseServer) => void;
}

export function DatabaseServerPicker({ chosen, onChoose }: DatabaseServerPickerProps) {
  const styles = useStyles();

  return (
    <Block mb3>
      <CustomText role="heading" large bold>
        {HEADING}
      </CustomText>
      <CustomText small light mb2>
        (Only used for minimum version number / forced update)
      </CustomText>
      <Block row role="radiogroup" aria-label={HEADING} style={styles.bar}>
        {Object.values(RealtimeDatabaseServer).map((server) => (
          <Touchable
            key={server}
            role="radio"
            aria-checked={server === chosen}
            onPress={() => onChoose(server)}
            style={[styles.segment, server === chosen && styles.chosen]}
          >
            <CustomText small isAdaptive={false} inverseColors={server === chosen}>
              {server}
            </CustomText>
          </Touchable>
        ))}
      </Block>
    </Block>
  );
}

const useStyles = makeStyles(({ colors }) => ({
  bar: {
    alignSelf: 'center',
    width: '90%',
    height: 60,
    padding: 4,
    borderRadius: 12,
    backgroundColor: colors.gray1,
  },
  segment: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
  chosen: { backgroundColor: colors.primary },
}));

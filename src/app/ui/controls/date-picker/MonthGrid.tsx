import { format } from 'date-fns/format';
import { isSameDay } from 'date-fns/isSameDay';
import { isToday } from 'date-fns/isToday';
import { View } from 'react-native';
import { Pressable } from '@/app/ui/buttons/Pressable';
import { toDayText } from '@/app/ui/format/calendarDay';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { monthWeeks } from './monthWeeks';

const WEEKDAY_INITIALS = ['S', 'M', 'T', 'W', 'T', 'F', 'S'];

interface MonthGridProps {
  month: Date;
  selected: Date | undefined;
  isOffered: (day: Date) => boolean;
  onSelect: (day: Date) => void;
}

export function MonthGrid({ month, selected, isOffered, onSelect }: MonthGridProps) {
  const styles = useStyles();

  return (
    <View>
      <Block row aria-hidden>
        {WEEKDAY_INITIALS.map((initial, weekday) => (
          <CustomText key={weekday} unmask small light flex textCenter my1 isAdaptive={false}>
            {initial}
          </CustomText>
        ))}
      </Block>
      <View role="radiogroup" aria-label={format(month, 'MMMM yyyy')}>
        {monthWeeks(month).map((days, week) => (
          <Block row key={week}>
            {days.map((day, weekday) => (
              <View key={weekday} style={styles.cell}>
                {day && (
                  <Day
                    day={day}
                    isSelected={selected !== undefined && isSameDay(day, selected)}
                    disabled={!isOffered(day)}
                    onPress={() => onSelect(day)}
                  />
                )}
              </View>
            ))}
          </Block>
        ))}
      </View>
    </View>
  );
}

interface DayProps {
  day: Date;
  isSelected: boolean;
  disabled: boolean;
  onPress: () => void;
}

function Day({ day, isSelected, disabled, onPress }: DayProps) {
  const { colors, sizes } = useTheme();
  const styles = useStyles();

  return (
    <Pressable
      series="days"
      role="radio"
      aria-label={format(day, 'EEEE, MMMM d, yyyy')}
      aria-checked={isSelected}
      disabled={disabled}
      hitSlop={2}
      testID={`day-${toDayText(day)}`}
      onPress={onPress}
      style={[styles.day, isToday(day) && styles.today, isSelected && styles.selected]}
    >
      <CustomText
        medium={isSelected}
        inverseColors={isSelected}
        color={disabled ? colors.gray3 : undefined}
        maxFontSizeMultiplier={sizes.maxFontMultiplier}
      >
        {day.getDate()}
      </CustomText>
    </Pressable>
  );
}

const useStyles = makeStyles(({ colors }) => ({
  cell: { flex: 1, height: 44, alignItems: 'center', justifyContent: 'center' },
  day: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  today: { borderWidth: 1, borderColor: colors.gray2 },
  selected: { borderWidth: 0, backgroundColor: colors.primary },
}));

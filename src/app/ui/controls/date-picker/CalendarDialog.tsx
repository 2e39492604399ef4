import { addMonths } from 'date-fns/addMonths';
import { format } from 'date-fns/format';
import { startOfMonth } from 'date-fns/startOfMonth';
import type { LucideIcon } from 'lucide-react-native';
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { Touchable } from '@/app/ui/buttons/Touchable';
import { formatCalendarDay, readCalendarDay, toDayText } from '@/app/ui/format/calendarDay';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { Popup } from '../Popup';
import { MonthGrid } from './MonthGrid';

/** A text names the day written in it; a `Date` names its day on the device. */
type Day = Parameters<typeof readCalendarDay>[0];

export interface CalendarDialogProps {
  date?: Day;
  /** The first and the last day on offer. */
  validRange?: { startDate?: Day; endDate?: Day };
  /** Receives the day as "2025-03-05". */
  onConfirm: (day: string) => void;
  onDismiss: () => void;
}

export function CalendarDialog({ date, validRange, onConfirm, onDismiss }: CalendarDialogProps) {
  const { sizes } = useTheme();
  const styles = useStyles();
  const firstDay = readCalendarDay(validRange?.startDate);
  const lastDay = readCalendarDay(validRange?.endDate);
  const isOffered = (day: Date) => !(firstDay && day < firstDay) && !(lastDay && day > lastDay);

  const [picked, setPicked] = useState(() => readCalendarDay(date));
  const selected = picked && isOffered(picked) ? picked : undefined;
  const selectedText = toDayText(selected);
  const [month, setMonth] = useState(() =>
    startOfMonth(selected ?? firstDay ?? lastDay ?? new Date()),
  );

  return (
    <Popup dimmed label="Select date" onDismiss={onDismiss}>
      <View style={styles.dialog}>
        <Block divider px1 pt1 pb2>
          <CustomText unmask small light>
            Select date
          </CustomText>
          <CustomText
            xlarge
            medium
            aria-live="polite"
            maxFontSizeMultiplier={sizes.maxFontMultiplier}
          >
            {formatCalendarDay(selected, 'EEE, MMM d, yyyy') ?? 'No date selected'}
          </CustomText>
        </Block>
        <Block row alignCenter mt1>
          <CustomText
            bold
            flex
            ml1
            aria-live="polite"
            maxFontSizeMultiplier={sizes.maxFontMultiplier}
          >
            {format(month, 'MMMM yyyy')}
          </CustomText>
          <MonthArrow
            label="Previous month"
            icon={ChevronLeft}
            disabled={firstDay !== undefined && month <= firstDay}
            onPress={() => setMonth(startOfMonth(addMonths(month, -1)))}
          />
          <MonthArrow
            label="Next month"
            icon={ChevronRight}
            disabled={lastDay !== undefined && month >= startOfMonth(lastDay)}
            onPress={() => setMonth(startOfMonth(addMonths(month, 1)))}
          />
        </Block>
        {/* In a split screen the window may be lower than the calendar. */}
        <ScrollView bounces={false} style={styles.month}>
          <MonthGrid month={month} selected={selected} isOffered={isOffered} onSelect={setPicked} />
        </ScrollView>
        <Block row mt1 style={styles.buttons}>
          <AppButton
            flex
            secondary
            title="Cancel"
            onPress={onDismiss}
            containerStyle={styles.button}
          />
          <AppButton
            flex
            title="Save"
            enabled={selectedText !== undefined}
            onPress={() => {
              if (selectedText) onConfirm(selectedText);
            }}
            containerStyle={styles.button}
          />
        </Block>
      </View>
    </Popup>
  );
}

interface MonthArrowProps {
  label: string;
  icon: LucideIcon;
  disabled: boolean;
  onPress: () => void;
}

function MonthArrow({ label, icon: Icon, disabled, onPress }: MonthArrowProps) {
  const { colors } = useTheme();
  const styles = useStyles();

  return (
    <Touchable
      series="monthArrows"
      aria-label={label}
      disabled={disabled}
      onPress={onPress}
      style={styles.arrow}
    >
      <Icon size={22} color={disabled ? colors.gray2 : colors.bodyText} />
    </Touchable>
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  dialog: {
    flexShrink: 1,
    width: '100%',
    maxWidth: 358,
    padding: sizes.base * 2,
    borderRadius: sizes.base * 3,
    backgroundColor: colors.background,
  },
  month: { flexGrow: 0 },
  arrow: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  buttons: { gap: sizes.base },
  button: { paddingVertical: 0 },
}));

import type { ReactNode } from 'react';
import { SwipeableRow } from '@/app/ui/controls/SwipeableRow';
import { Block } from '@/app/ui/layout/Block';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { strings } from '@/app/vocabulary';

export interface ScheduleRowProps {
  onCancel: () => void;
  onEdit: () => void;
  lastItem?: boolean;
  testID?: string;
  children: ReactNode;
}

/** A schedule in a list. A press or a swipe reveals "Cancel" and "Edit". */
export function ScheduleRow({ onCancel, onEdit, children, ...row }: ScheduleRowProps) {
  const { colors } = useTheme();
  const actions = [
    {
      title: strings.MODAL_TEXT.CANCEL,
      onPress: onCancel,
      borderColor: colors.accent5,
      backgroundColor: `${colors.accent5}80`,
      color: colors.bodyText,
    },
    {
      title: strings.TRANSFERS.EDIT_TRANSFER,
      onPress: onEdit,
      borderColor: colors.primary,
      backgroundColor: colors.primaryTranslucent,
    },
  ];

  return (
    <SwipeableRow actions={actions} {...row}>
      <Block py1 pr1>
        {children}
      </Block>
    </SwipeableRow>
  );
}

/*
 * Lists the dark flags with their current values, for reading only. `groupByInitial` sorts and
 * groups the keys, and each group becomes a section that opens and closes on its own.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import Flag from 'lucide-react-native/icons/flag';
import { useState, type ReactNode } from 'react';
import { useFeatureFlag } from '@/app/frame/flags/useFeatureFlag';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { groupByInitial } from './groupByInitial';

export function FlagList() {
  // Without `darkFlags` the list is empty and just the heading shows.
  const flags: Record<string, unknown> = useFeatureFlag().darkFlags ?? {};

  // A key such as "newHome" lands under "N Flags". `String` turns a value into text, because React
  // renders nothing for a bare `false` or `null`.
  return (
    <Block my3>
      <CustomText role="heading" large semiBold>
        Dark Flags
      </CustomText>
      {groupByInitial(Object.keys(flags)).map(([initial, keys]) => (
        <FlagGroup key={initial} title={`${initial} Flags`}>
          {keys.map((key) => (
            <Block key={key} pl4 pb1>
              <CustomText small>{key}</CustomText>
              <CustomText small light italic>
                {String(flags[key])}
              </CustomText>
            </Block>
          ))}
        </FlagGroup>
      ))}
    </Block>
  );
}

/**
 * Starts closed and keeps its own open state, so opening one group leaves the others alone. The
 * children are mounted only while it is open.
 */
function FlagGroup({ title, children }: { title: string; children: ReactNode }) {
  const { colors } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  const Chevron = isOpen ? ChevronUp : ChevronDown;

  return (
    <Block divider>
      <Block
        row
        alignCenter
        py1
        isTouchableOpacity
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
      >
        <Flag size={16} color={colors.bodyText} />
        <CustomText flex ml2>
          {title}
        </CustomText>
        <Chevron size={20} color={colors.bodyText} />
      </Block>
      {isOpen && children}
    </Block>
  );
}

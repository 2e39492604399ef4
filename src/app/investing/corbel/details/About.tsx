import { useState } from 'react';
import { Touchable } from '@/app/ui/buttons/Touchable';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { strings } from '@/app/vocabulary';

const copy = strings.CORBEL_PRODUCT_DETAILS;

interface AboutProps {
  summary: string;
  /** Runs on from the summary once the user asks for it. */
  more: string;
}

export function About({ summary, more }: AboutProps) {
  const [isExpanded, setIsExpanded] = useState(false);

  return (
    <Block alignStart mb3>
      <CustomText unmask large bold mb1 role="heading">
        {copy.ABOUT}
      </CustomText>
      <CustomText unmask semilight fullWidth style={{ lineHeight: 22 }}>
        {isExpanded ? summary + more : summary}
      </CustomText>
      <Touchable aria-expanded={isExpanded} hitSlop={8} onPress={() => setIsExpanded(!isExpanded)}>
        <CustomText unmask bold underline mt1>
          {isExpanded ? copy.READ_LESS : copy.READ_MORE}
        </CustomText>
      </Touchable>
    </Block>
  );
}

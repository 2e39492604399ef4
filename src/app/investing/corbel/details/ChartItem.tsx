import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { InfoIcon } from '@/app/ui/cards/InfoIcon';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { Navigation, strings } from '@/app/vocabulary';

const copy = strings.CORBEL_PRODUCT_DETAILS;
const TARGET_RATE_NOTE = {
  title: copy.TOOLTIP_TARGET_RATE_TITLE,
  description: copy.TOOLTIP_TARGET_RATE,
};

interface ChartItemProps {
  title: string;
  value: string;
  /** The title opens the note on the target rate. */
  moreInfo?: boolean;
}

export function ChartItem({ title, value, moreInfo }: ChartItemProps) {
  const navigation = useAppNavigation();
  const explain = () => navigation.navigate(Navigation.TooltipModal, { items: [TARGET_RATE_NOTE] });

  return (
    <Block row alignCenter justifyBetween>
      <Block row alignCenter shrink py1 isTouchableOpacity onPress={moreInfo ? explain : undefined}>
        <CustomText unmask small semilight shrink mr1>
          {title}
        </CustomText>
        {moreInfo && <InfoIcon size={14} />}
      </Block>
      <CustomText unmask medium right>
        {value}
      </CustomText>
    </Block>
  );
}

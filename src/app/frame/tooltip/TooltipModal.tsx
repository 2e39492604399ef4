import { useRouteParams } from '@/app/frame/navigation/useRouteParams';
import { BackButton } from '@/app/ui/header/BackButton';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { CustomText } from '@/app/ui/text/CustomText';
import { formatString, Navigation, strings } from '@/app/vocabulary';
import { TooltipBlock } from './TooltipBlock';

/** A page of explanations, built entirely from its params. */
export function TooltipModal() {
  const { items, showFooter } = useRouteParams(Navigation.TooltipModal);

  return (
    <ScreenLayout
      headerRightComponent={<BackButton isX />}
      pinnedBottomComponent={showFooter ? <LoanFootnote /> : undefined}
    >
      {items.map((item, index) => (
        <TooltipBlock key={index} item={item} />
      ))}
    </ScreenLayout>
  );
}

function LoanFootnote() {
  return (
    <CustomText small italic mt1>
      {formatString(
        strings.TOOLTIP.LOAN_FOOTNOTE,
        <CustomText noContainer small italic underline link={strings.URL.OFFERING_CIRCULAR_URL}>
          {strings.TOOLTIP.OFFERING_CIRCULAR}
        </CustomText>,
      )}
    </CustomText>
  );
}

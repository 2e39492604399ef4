import { useWindowDimensions } from 'react-native';
import { useUserPreferences } from '@/app/frame/preferences/useUserPreferences';
import { Notification } from '@/app/ui/banners/Notification';
import { BackButton } from '@/app/ui/header/BackButton';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { useEasedLayout } from '@/app/ui/layout/useEasedLayout';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { CustomText } from '@/app/ui/text/CustomText';
import { Navigation, navigationTitle, strings } from '@/app/vocabulary';
import { StrategyCard } from './StrategyCard';
import { StrategyStrip } from './StrategyStrip';
import { useStrategies } from './useStrategies';

const CARD_SHARE_OF_SCREEN = 0.6;

export function ChooseRisk() {
  const { width } = useWindowDimensions();
  const { openModal } = useOverlay();
  const { investmentStrategy, setInvestmentStrategy } = useUserPreferences();
  const { items, loading, message } = useStrategies();
  useEasedLayout([message ?? undefined]);

  const cardWidth = width * CARD_SHARE_OF_SCREEN;
  const preferredIndex = items.findIndex(({ strategy }) => strategy === investmentStrategy);

  return (
    <ScreenLayout
      fullBleed
      topPadding={0}
      headerLeftComponent={<BackButton />}
      headerNavigationTitle={navigationTitle(Navigation.ChooseRisk)}
    >
      {message ? <Notification isError message={message} /> : null}
      <CustomText unmask light px2 my1>
        {strings.INVESTMENT.CHOOSE_RISK_HEADER}
      </CustomText>
      <StrategyStrip cardWidth={cardWidth} position={Math.max(0, preferredIndex)}>
        {items.map((item, index) => (
          <StrategyCard
            key={item.strategy}
            item={item}
            index={index}
            cardCount={items.length}
            cardWidth={cardWidth}
            loading={loading}
            onPressHint={(hint) => openModal({ message: hint })}
            onUpdateInvestmentStrategy={() => setInvestmentStrategy(item.strategy)}
          />
        ))}
      </StrategyStrip>
    </ScreenLayout>
  );
}

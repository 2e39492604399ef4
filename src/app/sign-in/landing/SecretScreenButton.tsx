import { useState, type ReactNode } from 'react';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { Touchable } from '@/app/ui/buttons/Touchable';
import { Block } from '@/app/ui/layout/Block';
import { Navigation } from '@/app/vocabulary';
import { settings } from '@/platform/settings';
import { createTapSeries } from './tapSeries';

/** In staff builds, five quick taps on the children open the developer screen. */
export function SecretScreenButton({ children }: { children: ReactNode }) {
  const navigation = useAppNavigation();
  const [completesSeries] = useState(createTapSeries);

  function countTap() {
    if (completesSeries(Date.now())) navigation.navigate(Navigation.SecretScreen);
  }

  const content = <Block alignCenter>{children}</Block>;
  if (settings.BETA !== 'true') return content;

  return (
    <Touchable series="secretScreen" dims={false} onPress={countTap}>
      {content}
    </Touchable>
  );
}

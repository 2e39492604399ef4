import { useState } from 'react';
import { AnimationPlayer } from '@/app/ui/animations/AnimationPlayer';
import { useTimeout } from '@/app/ui/timing/useTimeout';
import { PromoBannerIcon } from '@/app/vocabulary';
import GiftBoxAnimation from './animations/GiftBoxAnimation.lottie.json';
import GiftBoxShakeAnimation from './animations/GiftBoxShakeAnimation.lottie.json';
import TransferAndInvestAnimation from './animations/TransferAndInvestAnimation.lottie.json';

const ANIMATIONS = {
  [PromoBannerIcon.GIFT_BOX_OPEN]: {
    source: GiftBoxAnimation,
    style: { width: 70, height: 70, marginTop: -16 },
  },
  [PromoBannerIcon.GIFT_BOX_SHAKE]: {
    source: GiftBoxShakeAnimation,
    style: { width: 60, height: 60 },
  },
  [PromoBannerIcon.TRANSFER_AND_INVEST]: {
    source: TransferAndInvestAnimation,
    style: { width: 40, height: 40 },
  },
};

/** Plays once. The opening gift box waits for `delayMs`, and stays shut without it. */
export function PromoAnimation({ icon, delayMs }: { icon: PromoBannerIcon; delayMs?: number }) {
  const [endedDelayMs, setEndedDelayMs] = useState<number>();

  useTimeout(() => setEndedDelayMs(delayMs), delayMs || null);

  const waits = icon === PromoBannerIcon.GIFT_BOX_OPEN;

  return (
    <AnimationPlayer
      // A new player starts from the first frame.
      key={waits ? endedDelayMs : icon}
      autoPlay={!waits || endedDelayMs !== undefined}
      {...ANIMATIONS[icon]}
    />
  );
}

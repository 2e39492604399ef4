import { CardStyleInterpolators, type StackNavigationOptions } from '@react-navigation/stack';
import { baseStackOptions } from '@/app/frame/navigation/baseStackOptions';

/** The default of both stacks: a card fades in over the dimmed page before it, if there is one. */
export const fade: StackNavigationOptions = {
  ...baseStackOptions,
  cardStyle: { ...baseStackOptions.cardStyle, backgroundColor: 'transparent' },
  cardStyleInterpolator: ({ index, current: { progress } }) => ({
    cardStyle: { opacity: progress },
    overlayStyle: {
      opacity: progress.interpolate({
        inputRange: [0, 1],
        outputRange: [0, index === 0 ? 0 : 0.5],
        extrapolate: 'clamp',
      }),
    },
  }),
};

export const instant: StackNavigationOptions = { animation: 'none' };

export const horizontal: StackNavigationOptions = {
  cardStyleInterpolator: CardStyleInterpolators.forHorizontalIOS,
};

export const vertical: StackNavigationOptions = {
  gestureDirection: 'vertical',
  cardStyleInterpolator: CardStyleInterpolators.forVerticalIOS,
};

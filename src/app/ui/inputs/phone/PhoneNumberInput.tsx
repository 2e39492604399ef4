import { View } from 'react-native';
import { lazyComponent } from '@/app/ui/lazy/lazyComponent';

/**
 * A phone number with its country picker. To start from a stored number, give the form the result
 * of `readInternationalNumber` as its first values.
 */
export const PhoneNumberInput = lazyComponent(
  () => import('./PhoneField').then((m) => m.PhoneField),
  <View style={{ height: 48 }} />,
);

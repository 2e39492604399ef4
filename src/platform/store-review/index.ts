import { requestReview } from 'expo-store-review';
import type { StoreReview } from './types';

export const storeReview: StoreReview = { request: requestReview };

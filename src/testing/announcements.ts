import { AccessibilityInfo } from 'react-native';

/** What a phone's screen reader has been given to say in this test, oldest first. */
export const announcements = () =>
  jest
    .mocked(AccessibilityInfo.announceForAccessibilityWithOptions)
    .mock.calls.map(([text]) => text);

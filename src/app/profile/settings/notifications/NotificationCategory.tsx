import { Toggle } from '@/app/ui/controls/Toggle';
import { useEnsurePushPermission } from './useEnsurePushPermission';

interface NotificationCategoryProps {
  title: string;
  text: string;
  isOn: boolean;
  onChange: (isOn: boolean) => void;
}

/** One kind of notification. Turning it on also sees to the system's permission. */
export function NotificationCategory({ title, text, isOn, onChange }: NotificationCategoryProps) {
  const ensurePushPermission = useEnsurePushPermission();

  function toggle(turnsOn: boolean) {
    onChange(turnsOn);
    if (turnsOn) ensurePushPermission();
  }

  return <Toggle withDivider title={title} subText={text} isToggledOn={isOn} onToggle={toggle} />;
}

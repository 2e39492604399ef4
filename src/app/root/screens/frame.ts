import { MaintenanceMode } from '@/app/root/maintenance/MaintenanceMode';
import { lazyComponent } from '@/app/ui/lazy/lazyComponent';
import type { ScreenRegistry } from './ScreenRegistry';

export const frameScreens = {
  MaintenanceMode,
  Error: lazyComponent(() =>
    import('@/app/frame/error-screen/ErrorScreen').then((m) => m.ErrorScreen),
  ),
  TooltipModal: lazyComponent(() =>
    import('@/app/frame/tooltip/TooltipModal').then((m) => m.TooltipModal),
  ),
} satisfies ScreenRegistry;

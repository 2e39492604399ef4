import type { Backend } from '../../local-backend/createBackend.ts';
import type { RouteName } from '../../src/app/frame/navigation/RootParamList.ts';
import type { AppStart } from '../../src/testing/AppStart.ts';
import type { AppDriver } from '../support/AppDriver.ts';

/** How the tour gets to one screen. Unless it says otherwise, the screen is opened by its name. */
export interface Stop<Params = object | undefined> extends Pick<AppStart, 'as' | 'standIns'> {
  stored?: AppStart['stored'] | ((backend: Backend) => AppStart['stored']);
  params?: Params | ((backend: Backend) => Params | Promise<Params>);
  /** Arranges the backend before the app starts. */
  prepare?: (backend: Backend) => unknown;
  /** The app starts on this screen by itself. */
  isFirst?: boolean;
  /** What is opened beforehand: the flow that holds the step, or the screen that leads here. */
  from?: Pick<AppStart, 'params'> & { screen: RouteName };
  /** Leads on from there, while the backend is still sound. */
  approach?: (app: AppDriver) => Promise<unknown>;
  /** The press that opens a screen which needs what the one before it hands over in memory. */
  enter?: (app: AppDriver) => Promise<unknown>;
  /** The step on which a flow opens. Null for a page that stands outside every navigator. */
  shows?: RouteName | null;
  /** Leaving it ends what it shows, so there is no second visit. */
  isSeenOnce?: boolean;
  /** Its whole purpose is to show that something is awaited. */
  isWaitingPage?: boolean;
}

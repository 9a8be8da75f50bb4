export { noteOpening, noteScreen } from './answers';
export {
  dispatch,
  getCurrentRoute,
  goBack,
  navigate,
  navigation,
  navigationRef,
  openInProfileTab,
  push,
  replace,
} from './navigation';
export { requireLoginModalRef, RequireLoginService, type RequireLoginModalRef } from './requireLogin';
export { ROUTE_NAME, type RouteName } from './routeNames';
export type { ParamsOf, PushedName, ScreenOf, Target } from './routes';

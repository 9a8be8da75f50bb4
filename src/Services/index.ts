export {
  dispatch,
  getCurrentRoute,
  goBack,
  navigate,
  navigation,
  navigationRef,
  push,
} from '@/Navigation/service';
export { LanguageSevice } from './languages';
export { AuthService } from './logout';
export { networkInfo } from './networkInfo';
export { SUBSCRIPTION_TYPE } from './subscriptions';
export { translateText } from './translation';

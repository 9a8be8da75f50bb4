/*
 * Maps route names to screens that are loaded lazily, each through its own dynamic `import()`.
 */
import { lazyScreen } from '@/Components/lazyPart';
import { ROUTE_NAME } from '@/Navigation/service';

/**
 * Keep the `import()` calls inside the arrow functions: run directly, they would start loading the
 * screens together with this map.
 */
export const authenticationScreens = {
  [ROUTE_NAME.WELCOME]: lazyScreen(() => import('./Welcome')),
  [ROUTE_NAME.LOGIN]: lazyScreen(() => import('./Login')),
  [ROUTE_NAME.FORGOT_PASSWORD]: lazyScreen(() => import('./ForgotPassword')),
  [ROUTE_NAME.INPUT_CODE]: lazyScreen(() => import('./InputCode')),
  [ROUTE_NAME.SIGN_UP]: lazyScreen(() => import('./SignUp')),
  [ROUTE_NAME.VERIFY_CODE]: lazyScreen(() => import('./VerifyCode')),
  [ROUTE_NAME.SIGN_UP_SUCCESS]: lazyScreen(() => import('./SignUpSuccess')),
  [ROUTE_NAME.VERIFY_SOCIAL_ACCOUNT]: lazyScreen(() => import('./VerifySocialAccount')),
  [ROUTE_NAME.CREATE_PASSWORD]: lazyScreen(() => import('./CreatePassword')),
  [ROUTE_NAME.CHANGE_PASSWORD]: lazyScreen(() => import('./ChangePassword')),
};

import { lazy } from 'react';

import { ROUTE_NAME } from '@/Navigation/service';

export const authenticationScreens = {
  [ROUTE_NAME.WELCOME]: lazy(() => import('./Welcome')),
  [ROUTE_NAME.LOGIN]: lazy(() => import('./Login')),
  [ROUTE_NAME.FORGOT_PASSWORD]: lazy(() => import('./ForgotPassword')),
  [ROUTE_NAME.INPUT_CODE]: lazy(() => import('./InputCode')),
  [ROUTE_NAME.SIGN_UP]: lazy(() => import('./SignUp')),
  [ROUTE_NAME.VERIFY_CODE]: lazy(() => import('./VerifyCode')),
  [ROUTE_NAME.SIGN_UP_SUCCESS]: lazy(() => import('./SignUpSuccess')),
  [ROUTE_NAME.VERIFY_SOCIAL_ACCOUNT]: lazy(() => import('./VerifySocialAccount')),
  [ROUTE_NAME.CREATE_PASSWORD]: lazy(() => import('./CreatePassword')),
  [ROUTE_NAME.CHANGE_PASSWORD]: lazy(() => import('./ChangePassword')),
};

import { CommonActions } from '@react-navigation/native';

import { dispatch, ROUTE_NAME } from '@/Navigation/service';

/** Goes back to the log-in screen when the user came from there, else opens it. */
export const openLogin = () => dispatch(CommonActions.navigate(ROUTE_NAME.LOGIN, undefined, { pop: true }));

import { section } from './kinds';

type ByMail = { /** Where the code went. */ email: string };
const byMail = ({ email }: ByMail) => email;

/** The tabs with their first screens, the settings and the sign-in. */
export const sectionRoutes = {
  ON_BOARDING: section(),
  MAIN: section(),
  TAB_HOME: section<{ screen: 'HOME' }>(),
  TAB_COMMUNITY: section<{ screen: 'COMMUNITY' }>(),
  TAB_CONTRIBUTE: section<{ screen: 'CONTRIBUTE' }>(),
  TAB_MESSAGE: section<{ screen: 'CONVERSATION' }>(),
  TAB_PROFILE: section<{ screen: 'PROFILE'; params?: { userId: number } }>(),
  HOME: section(),
  COMMUNITY: section(),
  CONTRIBUTE: section(),
  CONVERSATION: section(),
  /** The signed-in user's own. */
  PROFILE: section<{ userId?: number; isGoBack?: false }>(),

  PROFILE_SETTING: section(),
  NOTIFICATION_SETTING: section(),
  BLOCKED_LIST: section(),
  CHANGE_PASSWORD: section(),
  CREATE_PASSWORD: section(),
  REASON_DELETE_USER: section(),
  POLICY: section(),

  AUTHENTICATION: section<{ screen: 'WELCOME' | 'LOGIN' }>(),
  WELCOME: section(),
  /** `hasNewPassword`: the form forgets the old password, which it may still hold. */
  LOGIN: section<{ hasNewPassword?: true }>(),
  SIGN_UP: section(),
  SIGN_UP_SUCCESS: section<{ /** Signs the user in. */ setToken?: () => void }>(),
  FORGOT_PASSWORD: section(),
  INPUT_CODE: section(byMail),
  VERIFY_CODE: section(byMail),
  VERIFY_SOCIAL_ACCOUNT: section(byMail),
};

/*
 * Feeds the settings screen from the store: the account data, the chosen colour scheme, language
 * and currency, and the flag of a running settings update go in as props, and two actions as
 * callbacks. The props type is derived from both maps, so a new entry in either reaches the
 * component's type without a second edit.
 */
import { GeneralInformationSelectors } from '@/State/GeneralInformation';
import { LanguageSelectors } from '@/State/Language';
import { ProfileSelectors } from '@/State/Profile';
import { SettingActions, SettingSelectors } from '@/State/Setting';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { ProfileSetting } from './ProfileSetting';

const mapStateToProps = {
  userColorScheme: SettingSelectors.selectUserColorScheme,
  isSetPassword: ProfileSelectors.selectIsSetPassword,
  email: ProfileSelectors.selectCurrentUserEmail,
  language: LanguageSelectors.selectLanguage,
  currency: GeneralInformationSelectors.selectCurrencyCodeSetting,
  loading: SettingSelectors.selectUpdateUserSettingLoading,
};
const mapDispatchToProps = {
  updateColorScheme: SettingActions.updateColorScheme,
  updateUserSetting: SettingActions.updateUserSettingRequest,
};

export type Props = BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(ProfileSetting);

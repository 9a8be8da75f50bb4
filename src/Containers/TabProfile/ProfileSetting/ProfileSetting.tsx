import { ScrollView, View } from 'react-native';

import { Header } from '@/Components/Header';
import { Loading } from '@/Components/Loading';
import { useOpening } from '@/Components/modalKit/useOpening';
import { CURRENCY_CODE } from '@/Config/account';
import { LANGUAGE } from '@/Config/language';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { navigate, ROUTE_NAME } from '@/Navigation/service';
import type { UserSettings } from '@/State/Setting';
import { Colors, Metrics, Size } from '@/Themes';
import { tellFailure } from '@/Utils/tellFailure';

import type { Props } from '.';
import { CreatePasswordBySocialAccount } from './CreatePasswordBySocialAccount';
import { SettingButtonRow, SettingChoiceRow, SettingSectionTitle } from './rows';

const useStyles = getStylesHook(() => ({
  screen: { flex: 1, backgroundColor: Colors.white },
  content: { paddingHorizontal: 12, _paddingBottom: Metrics.bottomTabBarHeight + Size.width30 },
  loading: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    right: 0,
    backgroundColor: Colors.transparent,
    pointerEvents: 'none',
  },
}));

const LANGUAGES = [
  { language: LANGUAGE.VI, title: 'common.vietnamese' },
  { language: LANGUAGE.EN, title: 'common.english' },
] as const;
const SCHEMES = [
  { colorSchemeName: 'dark', title: 'common.dark' },
  { colorSchemeName: 'light', title: 'common.light' },
  { colorSchemeName: null, title: 'common.auto' },
] as const;

/** What the user can choose about the app and the account. */
export const ProfileSetting = withMemo((props: Props) => {
  const { updateColorScheme } = props;
  const { styles } = useStyles();
  const noPassword = useOpening();
  const change = (setting: UserSettings) => props.updateUserSetting({ ...setting, callback: tellFailure });
  // The code for a first password comes by mail, and Apple's users may have given no address.
  const canHavePassword = props.isSetPassword || !!props.email;
  const changePassword = () =>
    props.isSetPassword ? navigate(ROUTE_NAME.CHANGE_PASSWORD) : noPassword.open();

  return (
    <View style={styles.screen}>
      <Header title={t('common.setting')} />
      <ScrollView contentContainerStyle={styles.content}>
        <SettingSectionTitle icon="lock" title={t('common.privacy')} />
        <SettingButtonRow
          title={t('setting.blocked.list')}
          onPress={() => navigate(ROUTE_NAME.BLOCKED_LIST)}
        />
        <SettingButtonRow
          title={t('common.notification.setting')}
          onPress={() => navigate(ROUTE_NAME.NOTIFICATION_SETTING)}
        />
        <SettingSectionTitle icon="earth-outline" title={t('common.language')} />
        {LANGUAGES.map(({ language, title }) => (
          <SettingChoiceRow
            key={language}
            title={t(title)}
            selected={props.language === language}
            onPress={() => change({ language })}
          />
        ))}
        <SettingSectionTitle icon="dollar" title={t('common.currency')} />
        {Object.values(CURRENCY_CODE).map((currencyCode) => (
          <SettingChoiceRow
            key={currencyCode}
            title={currencyCode}
            selected={props.currency === currencyCode}
            onPress={() => change({ currencyCode })}
          />
        ))}
        <SettingSectionTitle icon="theme" title={t('common.appearance')} />
        {SCHEMES.map(({ colorSchemeName, title }) => (
          <SettingChoiceRow
            key={title}
            title={t(title)}
            selected={(props.userColorScheme ?? null) === colorSchemeName}
            onPress={() => updateColorScheme({ colorSchemeName })}
          />
        ))}
        <SettingSectionTitle icon="person" title={t('common.account')} />
        {canHavePassword && <SettingButtonRow title={t('common.change.password')} onPress={changePassword} />}
        <SettingButtonRow
          title={t('common.delete.account')}
          color={Colors.sunsetOrange}
          onPress={() => navigate(ROUTE_NAME.REASON_DELETE_USER)}
        />
      </ScrollView>
      {noPassword.isNeeded && (
        <CreatePasswordBySocialAccount
          isVisible={noPassword.isVisible}
          onClosePressed={noPassword.close}
          onCreatePressed={() => navigate(ROUTE_NAME.CREATE_PASSWORD)}
        />
      )}
      {props.loading && <Loading isLoading style={styles.loading} />}
    </View>
  );
});

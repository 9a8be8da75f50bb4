import { ScrollView, View } from 'react-native';

import { Header } from '@/Components/Header';
import { KivText } from '@/Components/KivText';
import { Loading } from '@/Components/Loading';
import { RecordPlace } from '@/Components/RecordPlace';
import { SwitchSettingRow } from '@/Components/SwitchSettingRow';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useRecord } from '@/HOOK/useRecord';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { NotificationSetting as Switches } from '@/State/Notification';
import { Colors, Metrics, Size, Styles, TEXT_TYPE } from '@/Themes';
import { tellFailure } from '@/Utils/tellFailure';

import type { Props } from '.';

const useStyles = getStylesHook(() => ({
  screen: { flex: 1, backgroundColor: Colors.white },
  content: { paddingHorizontal: 12, _paddingBottom: Metrics.bottomTabBarHeight + Size.width20 },
  row: { paddingHorizontal: 0 },
  heading: { marginTop: 20, marginBottom: 4 },
  loading: { ...Styles.square(24), marginRight: 14 },
}));

const KINDS = [
  { type: 'isFollowRequest', title: 'notification.setting.follow.request.title' },
  { type: 'isFollowAccept', title: 'notification.setting.follow.accept.title' },
  { type: 'isPost', title: 'notification.setting.post.title' },
  { type: 'isMessage', title: 'notification.setting.message.title' },
  { type: 'isSystem', title: 'notification.setting.system.title' },
] as const;

/** Which kinds of notice the user wants to get. */
export const NotificationSetting = withMemo((props: Props) => {
  const { notificationSetting, settingLoading, getNotificationSetting, updateNotificationSetting } = props;
  const { styles } = useStyles();
  const load = useRecord(undefined, (callback) => getNotificationSetting({ callback }));

  const values = KINDS.map(({ type }) => notificationSetting[type]);
  const areAllOn = values.includes(undefined) ? undefined : values.every(Boolean);
  const change = (data: Partial<Switches>) => updateNotificationSetting({ data, callback: tellFailure });
  const changeAll = (value: boolean) => change(Object.fromEntries(KINDS.map(({ type }) => [type, value])));
  return (
    <View style={styles.screen}>
      <Header
        title={t('common.notification.setting')}
        RightComponent={settingLoading && <Loading isLoading style={styles.loading} />}
      />
      {load.hasFailed && areAllOn === undefined ? (
        <RecordPlace load={load} />
      ) : (
        <ScrollView contentContainerStyle={styles.content}>
          <SwitchSettingRow
            title={t('notification.setting.all.title')}
            textType={TEXT_TYPE.HEADING_4}
            active={areAllOn}
            containerStyle={styles.row}
            onChangeValue={changeAll}
          />
          <KivText type={TEXT_TYPE.HEADING_4} accessibilityRole="header" style={styles.heading}>
            {t('notification.setting.detail.title')}
          </KivText>
          {KINDS.map(({ type, title }) => (
            <SwitchSettingRow
              key={type}
              title={t(title)}
              active={notificationSetting[type]}
              containerStyle={styles.row}
              onChangeValue={(value) => change({ [type]: value })}
            />
          ))}
        </ScrollView>
      )}
    </View>
  );
});

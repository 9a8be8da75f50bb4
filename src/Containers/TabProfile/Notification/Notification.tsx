import { useState } from 'react';
import { View } from 'react-native';

import { EmptyState } from '@/Components/EmptyState';
import { EMPTY_STATE_TYPE } from '@/Components/EmptyState/kinds';
import { Header } from '@/Components/Header';
import { KivList } from '@/Components/KivList';
import { KivText } from '@/Components/KivText';
import { TouchableScale } from '@/Components/TouchableScale';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useHandlers } from '@/HOOK/useHandlers';
import { usePages } from '@/HOOK/usePages';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { handlePressNotificationItem, type NotificationListItem } from '@/State/Notification';
import { Colors, Metrics, Size, TEXT_TYPE } from '@/Themes';
import { tellFailure } from '@/Utils/tellFailure';

import type { Props } from '.';
import { RecommendList } from '../follow/RecommendList';
import { RequestFollowList } from '../follow/RequestFollowList';
import { NotificationItem } from './NotificationItem';

const useStyles = getStylesHook(() => ({
  screen: { flex: 1, backgroundColor: Colors.white },
  rows: { flexGrow: 1, _paddingBottom: Metrics.bottomTabBarHeight + Size.width20 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    paddingHorizontal: 12,
  },
}));

/** What has happened to the user's things, who wants to follow them, and whom they might follow. */
export const Notification = withMemo((props: Props) => {
  const { notificationList, total, currentUserId, getNotification, readNotification } = props;
  const { deleteNotificationById, readAllNotification } = props;
  const { styles, dynamicColors } = useStyles();
  // A pull asks for the sections above anew, too.
  const [pulls, setPulls] = useState(0);
  const pages = usePages({
    rows: notificationList,
    hasMore: notificationList.length < total,
    ask({ offset, isRefresh, callback }) {
      if (isRefresh) setPulls((count) => count + 1);
      getNotification({ offset, callback });
    },
  });
  const handlers = useHandlers({
    ON_PRESS_NOTIFICATION(item: NotificationListItem) {
      handlePressNotificationItem({ data: item });
      if (!item.read) readNotification(item.id);
    },
    ON_DELETE_NOTIFICATION(id: number, onFailure: () => void) {
      const callback = (error?: unknown) => {
        if (!error) return;
        onFailure();
        tellFailure(error);
      };
      deleteNotificationById({ id, callback });
    },
  });

  const userId = currentUserId ?? 0;
  const header = (
    <>
      <RecommendList userId={userId} pulls={pulls} />
      <RequestFollowList userId={userId} pulls={pulls} />
      <View style={styles.head}>
        <KivText type={TEXT_TYPE.HEADING_4} accessibilityRole="header">
          {t('common.new')}
        </KivText>
        {notificationList.length > 0 && (
          <TouchableScale onPress={() => readAllNotification({ callback: tellFailure })}>
            <KivText type={TEXT_TYPE.TITLE_1} color={dynamicColors.azureRadiance}>
              {t('common.read.all.new.notification')}
            </KivText>
          </TouchableScale>
        )}
      </View>
    </>
  );
  return (
    <View style={styles.screen}>
      <Header title={t('common.notification')} />
      <KivList
        pages={pages}
        ListHeaderComponent={header}
        renderItem={({ item }) => (
          <NotificationItem
            item={item}
            onPress={handlers.ON_PRESS_NOTIFICATION}
            onDelete={handlers.ON_DELETE_NOTIFICATION}
          />
        )}
        ListEmptyComponent={<EmptyState type={EMPTY_STATE_TYPE.DATA_EMPTY_NOTIFICATION} />}
        contentContainerStyle={styles.rows}
      />
    </View>
  );
});

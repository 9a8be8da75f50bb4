import { useState } from 'react';
import { View } from 'react-native';

import { EmptyState } from '@/Components/EmptyState';
import { EMPTY_STATE_TYPE } from '@/Components/EmptyState/kinds';
import { Header } from '@/Components/Header';
import { KivInputSearch } from '@/Components/KivInputSearch';
import { KivList } from '@/Components/KivList';
import { QuestionModal } from '@/Components/QuestionModal';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useOnReturn } from '@/HOOK/useOnReturn';
import { usePages } from '@/HOOK/usePages';
import { SHORT_PAUSE, useSearchText } from '@/Components/KivInputSearch/useSearchText';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Metrics, Size } from '@/Themes';
import { tellFailure } from '@/Utils/tellFailure';

import type { Props } from '.';
import { BlockedUserRow } from './BlockedUserRow';

const useStyles = getStylesHook(() => ({
  screen: { flex: 1, backgroundColor: Colors.white },
  field: { marginHorizontal: 12, marginVertical: 8 },
  rows: { flexGrow: 1, _paddingBottom: Metrics.bottomTabBarHeight + Size.width20 },
}));

/** Those whom the user has blocked, and the way to take that back. */
export const BlockedList = withMemo((props: Props) => {
  const { blockedUsers, blockedUserTotal, getBlockedUsers, blockUser } = props;
  const { styles } = useStyles();
  const [q, ON_CHANGE_TEXT] = useSearchText(SHORT_PAUSE);
  const [selected, setSelected] = useState<number>();
  const pages = usePages(
    {
      rows: blockedUsers,
      hasMore: blockedUsers.length < blockedUserTotal,
      ask: ({ offset, callback }) => getBlockedUsers({ q, isRefresh: offset === 0, callback }),
    },
    [q],
  );

  // Somebody may have been blocked on another screen meanwhile.
  useOnReturn(pages.ON_REFRESH);

  const close = () => setSelected(undefined);
  const unblock = () => {
    close();
    if (selected)
      blockUser({
        targetUserId: selected,
        useUnblockAPI: true,
        callback: tellFailure,
      });
  };
  return (
    <View style={styles.screen}>
      <Header title={t('setting.blocked.list')} />
      <KivInputSearch
        placeholder={t('common.enter.keyword')}
        onChangeText={ON_CHANGE_TEXT}
        containerStyle={styles.field}
      />
      <KivList
        pages={pages}
        onRefresh={undefined}
        bounces
        extraData={selected}
        renderItem={({ item }) => (
          <BlockedUserRow user={item} isSelected={item.id === selected} onPress={setSelected} />
        )}
        ListEmptyComponent={
          <EmptyState type={q ? EMPTY_STATE_TYPE.NOT_FOUND : EMPTY_STATE_TYPE.DATA_EMPTY} />
        }
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        contentContainerStyle={styles.rows}
      />
      <QuestionModal
        visible={!!selected}
        questionText={t('common.confirm.unblock.user')}
        approveBtnText={t('common.unblock')}
        onReject={close}
        onApprove={unblock}
      />
    </View>
  );
});

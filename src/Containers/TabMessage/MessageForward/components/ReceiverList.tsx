import type { ReactElement } from 'react';
import { View } from 'react-native';

import { EmptyState } from '@/Components/EmptyState';
import { EMPTY_STATE_TYPE } from '@/Components/EmptyState/kinds';
import { KivInputSearch } from '@/Components/KivInputSearch';
import { KivList } from '@/Components/KivList';
import { getStylesHook } from '@/HOOK/getStylesHook';
import type { Pages } from '@/HOOK/usePages';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Device } from '@/Themes';

const useStyles = getStylesHook(() => ({
  tab: { flex: 1 },
  field: { marginHorizontal: 12, marginVertical: 12 },
  list: { flex: 1 },
  rows: { flexGrow: 1, _paddingBottom: Device.BOTTOM_BAR_HEIGHT },
}));

type Props<Receiver extends object> = {
  placeholder: string;
  keyword: string;
  onChangeKeyword: (text: string) => void;
  pages: Pages<Receiver>;
  renderReceiver: (receiver: Receiver) => ReactElement;
};

/** Who can get what is shared, with a search field. */
export const ReceiverList = withMemo(<Receiver extends object>(props: Props<Receiver>) => {
  const { styles } = useStyles();
  const { placeholder, keyword, onChangeKeyword, pages, renderReceiver } = props;
  return (
    <View style={styles.tab}>
      <KivInputSearch
        placeholder={placeholder}
        onChangeText={onChangeKeyword}
        containerStyle={styles.field}
      />
      <KivList
        pages={pages}
        renderItem={({ item }) => renderReceiver(item)}
        onEndReachedThreshold={0.2}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        style={styles.list}
        contentContainerStyle={styles.rows}
        ListEmptyComponent={
          <EmptyState type={EMPTY_STATE_TYPE.NOT_FOUND} text={keyword ? undefined : t('common.no.data')} />
        }
      />
    </View>
  );
});

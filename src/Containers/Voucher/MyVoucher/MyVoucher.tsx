/*
 * Lists the user's own vouchers with a search by word and kind, a menu on each card and a button
 * for making a new one. Word and kind are local state; together they form the search that usePages
 * sends through getMyVoucherList, and the rows come back from the store as props. The rows carry
 * ids, and each card looks up its voucher by that id. The menu and the notification are rendered
 * once for the whole screen, outside the grid.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { CardVoucher } from '@/Components/CardVoucher';
import { Header } from '@/Components/Header';
import { KivButton } from '@/Components/KivButton';
import { KivInputSearch } from '@/Components/KivInputSearch';
import { MoreButton } from '@/Components/MoreButton';
import { BOOKMARK_VOUCHER } from '@/Config/bookmarks';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useAppSelector } from '@/HOOK/useAppStore';
import { usePages } from '@/HOOK/usePages';
import { useSearchText } from '@/Components/KivInputSearch/useSearchText';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { ListEntry } from '@/State/keyedList';
import { VoucherSelectors } from '@/State/Voucher';
import { Colors } from '@/Themes';

import type { Props } from '.';
import { useModalNotification } from '../components/useModalNotification';
import { useVoucherMenu } from '../components/useVoucherMenu';
import { VoucherGrid } from '../components/VoucherGrid';
import { useCardStyles } from '../components/VoucherItem';
import { toKindSearch, VoucherKinds } from '../components/VoucherKinds';

const useStyles = getStylesHook({
  screen: { flex: 1, backgroundColor: Colors.white },
  field: { marginHorizontal: 12, marginBottom: 8 },
  create: { width: '90%', marginTop: 16 },
});

type ItemProps = { item: ListEntry; onOption: (voucherId: number) => void };

/**
 * Reads the voucher from the store by id, so the list entry itself need not carry its data. The
 * menu button passes that same id up, which tells the one shared menu which voucher is meant.
 */
const MyVoucherItem = withMemo(({ item, onOption }: ItemProps) => {
  const { styles } = useCardStyles();
  const voucher = useAppSelector(VoucherSelectors.selectVoucherById(item.id));
  return (
    <CardVoucher item={voucher} indexAnimation={item.indexAnimation} containerStyle={styles.half}>
      <MoreButton onPress={() => onOption(item.id)} />
    </CardVoucher>
  );
});

/** The vouchers that the user has made. */
export const MyVoucher = withMemo(({ voucherList, total, createdCount, getMyVoucherList }: Props) => {
  const { styles, dynamicColors } = useStyles();
  const [kind, setKind] = useState<BOOKMARK_VOUCHER>(BOOKMARK_VOUCHER.ALL);
  const [q, ON_CHANGE_TEXT] = useSearchText();
  // Built anew on each render, so two equal searches are different objects; they can be recognised
  // as the same by content, not by identity.
  const search = { q, ...toKindSearch(kind) };
  // More pages exist while fewer rows are loaded than the total: 20 of 45 leaves more to ask for,
  // 45 of 45 does not. createdCount is passed as the sign that a voucher was made and the list has
  // to be renewed.
  const pages = usePages(
    {
      rows: voucherList,
      hasMore: voucherList.length < total,
      // The page is spread last, so its fields win should a name occur in both.
      ask: (page) => getMyVoucherList({ ...search, ...page }),
      renewedBy: createdCount,
    },
    [search],
  );
  const { openVoucherMenu, renderVoucherMenu } = useVoucherMenu();
  // The create button goes through this hook and does not open the form directly, so
  // renderModalNotification must stay in the tree below for its message to show.
  const { renderModalNotification, ON_CREATE_VOUCHER } = useModalNotification();
  return (
    <View style={styles.screen}>
      <Header title={t('common.my.voucher')} />
      <KivInputSearch
        placeholder={t('common.enter.keyword')}
        onChangeText={ON_CHANGE_TEXT}
        containerStyle={styles.field}
      />
      <VoucherKinds selectedId={kind} onChange={setKind} />
      <VoucherGrid
        pages={pages}
        isSearch={!!q}
        renderVoucher={(entry) => <MyVoucherItem item={entry} onOption={openVoucherMenu} />}
      >
        <KivButton
          type={BUTTON_TYPE.OUTLINE_SMALL}
          icon="plus"
          color={dynamicColors.azureRadiance}
          textColor={dynamicColors.azureRadiance}
          style={styles.create}
          onPress={ON_CREATE_VOUCHER}
        >
          {t('common.create.voucher')}
        </KivButton>
      </VoucherGrid>
      {renderVoucherMenu()}
      {renderModalNotification()}
    </View>
  );
});

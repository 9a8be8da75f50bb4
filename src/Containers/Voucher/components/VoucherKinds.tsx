import { ListCategory } from '@/Components/ListCategory';
import { BOOKMARK_VOUCHER, TAB_BOOKMARK_VOUCHER } from '@/Config/bookmarks';
import type { TypeOfVoucherEnum } from '@/Config/placeTypes';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Colors, getTextColor } from '@/Themes';

const useStyles = getStylesHook({
  row: { paddingVertical: 4 },
  kind: {
    flexDirection: 'column',
    minWidth: 44,
    height: 52,
    paddingHorizontal: 4,
    borderWidth: 0,
    backgroundColor: Colors.transparent,
  },
  icon: { marginRight: 0, fontSize: 20 },
});

/** What a request is told of the chosen kind. */
export const toKindSearch = (kind: BOOKMARK_VOUCHER): { typeOfVoucher?: TypeOfVoucherEnum[] } =>
  kind === BOOKMARK_VOUCHER.ALL ? {} : { typeOfVoucher: [kind as TypeOfVoucherEnum] };

type Props = { selectedId: BOOKMARK_VOUCHER; onChange: (kind: BOOKMARK_VOUCHER) => void };

/** The kinds of voucher, each an icon above its name. */
export const VoucherKinds = withMemo(({ selectedId, onChange }: Props) => {
  const { styles, dynamicColors, isDarkMode } = useStyles();
  return (
    <ListCategory
      data={TAB_BOOKMARK_VOUCHER}
      selectedId={selectedId}
      onChange={onChange}
      activeTextColor={getTextColor(Colors.azureRadiance, isDarkMode)}
      inactiveTextColor={dynamicColors.gray}
      iconStyle={styles.icon}
      itemContainerStyle={styles.kind}
      listContainerStyle={styles.row}
    />
  );
});

import { ListCategory } from '@/Components/ListCategory';
import { BOOKMARK_VOUCHER, TAB_BOOKMARK_VOUCHER } from '@/Config/bookmarks';
import type { TypeOfVoucherEnum } from '@/Config/placeTypes';
import { withMemo } from '@/HOOK/wrappers/withMemo';

/** What a request is told of the chosen kind. */
export const toKindSearch = (kind: BOOKMARK_VOUCHER): { typeOfVoucher?: TypeOfVoucherEnum[] } =>
  kind === BOOKMARK_VOUCHER.ALL ? {} : { typeOfVoucher: [kind as TypeOfVoucherEnum] };

type Props = { selectedId: BOOKMARK_VOUCHER; onChange: (kind: BOOKMARK_VOUCHER) => void };

/** The kinds of voucher as a row of chips. */
export const VoucherKinds = withMemo(({ selectedId, onChange }: Props) => (
  <ListCategory data={TAB_BOOKMARK_VOUCHER} selectedId={selectedId} onChange={onChange} />
));

import { CardSimple, type CardSimpleProps } from '@/Components/CardSimple';
import { LIST_MORE_HOME_REGION_TYPE } from '@/Config/homeRegion';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { EventSelectors } from '@/State/Event';
import type { RootState } from '@/State/reducers';
import { StoreSelectors } from '@/State/Store';
import { TransportSelectors } from '@/State/Transport';

type Select = (id: number) => (store: RootState) => CardSimpleProps;
const SELECTORS: Record<LIST_MORE_HOME_REGION_TYPE, Select> = {
  [LIST_MORE_HOME_REGION_TYPE.EVENT]: EventSelectors.selectEvent,
  [LIST_MORE_HOME_REGION_TYPE.STORE]: StoreSelectors.selectStore,
  [LIST_MORE_HOME_REGION_TYPE.TRANSPORT]: TransportSelectors.selectTransport,
};

type Props = {
  id: number;
  typeCard: LIST_MORE_HOME_REGION_TYPE;
  /** Come before what the record holds. */
  cardSimpleProps?: CardSimpleProps;
};

/** An event, a store or a transport of a region. */
export const CardSimpleWrapper = withMemo(({ id, typeCard, cardSimpleProps }: Props) => {
  const record = useAppSelector(SELECTORS[typeCard](id));
  return <CardSimple {...record} id={id} {...cardSimpleProps} />;
});

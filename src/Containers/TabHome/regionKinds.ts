import type { CardSimpleProps } from '@/Components/CardSimple';
import { LIST_MORE_HOME_REGION_TYPE } from '@/Config/homeRegion';
import { EventActions, EventSelectors } from '@/State/Event';
import type { RootState } from '@/State/reducers';
import { StoreActions, StoreSelectors } from '@/State/Store';
import { TransportActions, TransportSelectors } from '@/State/Transport';

/** What the further lists of a region do differently. */
export const REGION_KINDS = {
  [LIST_MORE_HOME_REGION_TYPE.EVENT]: {
    title: 'home.event.festival',
    select: EventSelectors.selectEvent,
    getById: EventActions.getEventByIdRequest,
    selectList: EventSelectors.selectEventList,
    selectTotal: EventSelectors.selectEventTotal,
    getList: EventActions.getEventListRequest,
  },
  [LIST_MORE_HOME_REGION_TYPE.STORE]: {
    title: 'home.rental.services',
    select: StoreSelectors.selectStore,
    getById: StoreActions.getStoreByIdRequest,
    selectList: StoreSelectors.selectStoreList,
    selectTotal: StoreSelectors.selectStoreTotal,
    getList: StoreActions.getStoreListRequest,
  },
  [LIST_MORE_HOME_REGION_TYPE.TRANSPORT]: {
    title: 'home.transport',
    select: TransportSelectors.selectTransport,
    getById: TransportActions.getTransportByIdRequest,
    selectList: TransportSelectors.selectTransportList,
    selectTotal: TransportSelectors.selectTransportTotal,
    getList: TransportActions.getTransportListRequest,
  },
} as const;

type Card = CardSimpleProps & { averagePoint?: number | null; totalReview?: number | null };

/** What its card shows. */
export const selectCard = (type: LIST_MORE_HOME_REGION_TYPE, id: number): ((store: RootState) => Card) =>
  REGION_KINDS[type].select(id);

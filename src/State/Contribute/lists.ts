import type { ApolloClient } from '@apollo/client';

import type { CONTRIBUTE_TYPE } from '@/Config/community';
import { FILTER_ORDER, PAGE_LIMIT } from '@/Config/paging';
import type { MAIN_LOCATION_TYPE } from '@/Config/places';
import {
  GET_CONTRIBUTE_DRINK_QUERY,
  GET_CONTRIBUTE_FOOD_QUERY,
  GET_CONTRIBUTE_SPA_QUERY,
  GET_CONTRIBUTE_STAY_QUERY,
  GET_CONTRIBUTE_WHERE_QUERY,
  GET_MY_GOOD_LIST_QUERY,
  type ServerContribution,
} from '@/Services/documents';
import { query } from '@/Services/graphql/requests';
import { mapV2 } from '@/Utils/lists';

import { formatGoodsDetail } from '../Goods/formatters';
import type { LocationTable } from '../Location/records';
import { readReviews } from '../readReviews';
import { wait, type Steps } from '../routine';
import { formatContributeLocationList, type ContributeEntry } from './formatters';

type Where = { userId: number; offset: number; createdAtLt?: string };
type Page = {
  data: ContributeEntry[];
  total: number;
  totalAccepted?: number;
  totalNotAccepted?: number;
  /** The places that the entries name. */
  locationJson?: LocationTable;
};
type ReadPage = (client: ApolloClient, where: Where) => Steps<Page>;

type Reviewed = { count: number; countAccepted: number; countNotAccepted: number };
const toTotals = ({ count, countAccepted, countNotAccepted }: Reviewed) => ({
  total: count,
  totalAccepted: countAccepted,
  totalNotAccepted: countNotAccepted,
});

const toFilter = ({ offset }: Where) => ({
  offset,
  limit: PAGE_LIMIT.SINGLE,
  order: [FILTER_ORDER.NEWEST],
});

type Variables = [filter: ReturnType<typeof toFilter>, search: { userId: number }, client: ApolloClient];
type Places = Reviewed & { data: ServerContribution[] | null };

const readPlaces = (
  locationType: MAIN_LOCATION_TYPE,
  send: (...variables: Variables) => Promise<Places>,
): ReadPage =>
  function* (client, where) {
    const page = yield* wait(send(toFilter(where), { userId: where.userId }, client));
    return { ...toTotals(page), ...formatContributeLocationList(page.data, locationType) };
  };

/** One page of each kind of contribution. */
export const readContributions: Record<CONTRIBUTE_TYPE, ReadPage> = {
  WHERE: readPlaces('WHERE', async (whereFilter, whereSearch, client) => {
    const answer = await query(GET_CONTRIBUTE_WHERE_QUERY, { whereFilter, whereSearch }, client);
    return answer.getWheres;
  }),
  FOOD: readPlaces('FOOD', async (foodFilter, foodSearch, client) => {
    const answer = await query(GET_CONTRIBUTE_FOOD_QUERY, { foodFilter, foodSearch }, client);
    return answer.getFoods;
  }),
  DRINK: readPlaces('DRINK', async (drinkFilter, drinkSearch, client) => {
    const answer = await query(GET_CONTRIBUTE_DRINK_QUERY, { drinkFilter, drinkSearch }, client);
    return answer.getDrinks;
  }),
  STAY: readPlaces('STAY', async (stayFilter, staySearch, client) => {
    const answer = await query(GET_CONTRIBUTE_STAY_QUERY, { stayFilter, staySearch }, client);
    return answer.getStays;
  }),
  SPA: readPlaces('SPA', async (spaFilter, spaSearch, client) => {
    const answer = await query(GET_CONTRIBUTE_SPA_QUERY, { spaFilter, spaSearch }, client);
    return answer.getSpas;
  }),
  *POST(client, { userId: creatorId, createdAtLt }) {
    const where = { createdAtLt, creatorId, isPublicCommunity: true };
    const { data, totalNext } = yield* readReviews(client, where);
    return { data, total: data.length + totalNext };
  },
  *GOODS(client, where) {
    const filter = { ...toFilter(where), where: { userId: where.userId } };
    const { getGoods: page } = yield* wait(query(GET_MY_GOOD_LIST_QUERY, { filter }, client));
    return { ...toTotals(page), data: mapV2(page.data, formatGoodsDetail) };
  },
};

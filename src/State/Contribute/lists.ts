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

type Filter = { offset: number; limit: number; order: FILTER_ORDER[] };
type Variables = [filter: Filter, search: { userId: number }, client: ApolloClient];
type Places = Reviewed & { data: ServerContribution[] | null };

/** The places that a user has contributed, by kind. */
export const askForPlaces: Record<MAIN_LOCATION_TYPE, (...variables: Variables) => Promise<Places>> = {
  async WHERE(whereFilter, whereSearch, client) {
    return (await query(GET_CONTRIBUTE_WHERE_QUERY, { whereFilter, whereSearch }, client)).getWheres;
  },
  async FOOD(foodFilter, foodSearch, client) {
    return (await query(GET_CONTRIBUTE_FOOD_QUERY, { foodFilter, foodSearch }, client)).getFoods;
  },
  async DRINK(drinkFilter, drinkSearch, client) {
    return (await query(GET_CONTRIBUTE_DRINK_QUERY, { drinkFilter, drinkSearch }, client)).getDrinks;
  },
  async STAY(stayFilter, staySearch, client) {
    return (await query(GET_CONTRIBUTE_STAY_QUERY, { stayFilter, staySearch }, client)).getStays;
  },
  async SPA(spaFilter, spaSearch, client) {
    return (await query(GET_CONTRIBUTE_SPA_QUERY, { spaFilter, spaSearch }, client)).getSpas;
  },
};

const readPlaces = (locationType: MAIN_LOCATION_TYPE): ReadPage =>
  function* (client, where) {
    const ask = askForPlaces[locationType];
    const page = yield* wait(ask(toFilter(where), { userId: where.userId }, client));
    return { ...toTotals(page), ...formatContributeLocationList(page.data, locationType) };
  };

/** One page of each kind of contribution. */
export const readContributions: Record<CONTRIBUTE_TYPE, ReadPage> = {
  WHERE: readPlaces('WHERE'),
  FOOD: readPlaces('FOOD'),
  DRINK: readPlaces('DRINK'),
  STAY: readPlaces('STAY'),
  SPA: readPlaces('SPA'),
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

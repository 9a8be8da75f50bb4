import type { OrderOption } from '@/Config/placeOrders';
import { removeNilFields } from '@/Utils/records';

/** What the user has chosen in the filter and the order of a list of places. */
export type PlaceSearchChoice = {
  /** Kilometres, US dollars and the lowest score. */
  filter?: {
    distance?: number | null;
    minPrice?: number | null;
    maxPrice?: number | null;
    point?: number | null;
  } | null;
  order?: Pick<OrderOption, 'filterBy' | 'value'> | null;
};

/** The choice as two members of the server's `PlaceSearchFilter`; its `placeSearch` takes the caller's fields too. */
export const toPlaceSearch = ({ filter, order }: PlaceSearchChoice) => {
  const { distance, minPrice, maxPrice, point } = filter ?? {};
  const hasDistance = typeof distance === 'number';
  return {
    placeSearch: removeNilFields({
      ...(hasDistance && { distanceType: 'km', distance: String(distance) }),
      minPrice,
      maxPrice,
      minAveragePoint: point,
    }) as { [Name in 'minPrice' | 'maxPrice' | 'minAveragePoint']?: number } & {
      distanceType?: string;
      distance?: string;
    },
    placeSort: order ? { [order.filterBy]: order.value } : undefined,
  };
};

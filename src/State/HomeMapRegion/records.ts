import type { ServerRegion } from '@/Services/documents';
import type { ImageContent } from '@/Utils/images';

import type { EventRecord } from '../Event/formatters';
import type { ListEntry } from '../keyedList';
import type { formatSuggestedPlans } from '../Plan/formatters';
import type { TransportRecord } from '../Transport/formatters';

type Pictures = { picture: ImageContent['url']; pictureBlur: ImageContent['url'] };

/** One top list of a region. */
export type TopSimpleCard = Pictures & { id: number; name?: string | null };
export type GoodsSimpleCard = Pictures &
  Pick<
    ServerRegion['goods'][number],
    'id' | 'name' | 'minPrice' | 'maxPrice' | 'currencyId' | 'measurementId'
  >;

type Texts =
  | 'whereDescription'
  | 'drinkDescription'
  | 'foodDescription'
  | 'stayDescription'
  | 'eventFestivalDescription'
  | 'transportDescription'
  | 'storeDescription'
  | 'goodsDescription'
  | 'note';

type SuggestedPlans = ReturnType<typeof formatSuggestedPlans>;

/** What the page of a region shows. Its events, transports and plans go to their own domains. */
export type RegionRecord = Partial<Pick<ServerRegion, Texts>> & {
  where: TopSimpleCard[];
  drink: TopSimpleCard[];
  food: TopSimpleCard[];
  stay: TopSimpleCard[];
  event: ListEntry[];
  eventFestivalJson: Record<number, EventRecord>;
  transport: ListEntry[];
  transportJson: Record<number, TransportRecord>;
  plan: SuggestedPlans['planList'];
  planJson: SuggestedPlans['planJson'];
  goods: GoodsSimpleCard[];
};

export type WeatherDayRow = {
  /** "2026-03-05" */
  name: string;
  /* With their units. */
  temperatureMax: string;
  temperatureMin: string;
  windSpeed: string;
  /** The key of its text and the name of its picture; missing for an unknown kind of weather. */
  title?: string;
  image?: string;
};

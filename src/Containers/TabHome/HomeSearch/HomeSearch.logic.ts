import { useEffect, useRef, useState } from 'react';

import { LOG_EVENT_ANALYTICS } from '@/Config/analyticsEvents';
import { HOME_TYPE_SEARCH, TYPE_RESULT_SEARCH } from '@/Config/homeRegion';
import { RECENT_SEARCH_TYPE } from '@/Config/recentSearches';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useDebounced } from '@/HOOK/useDebounced';
import { useHandlers } from '@/HOOK/useHandlers';
import { usePages } from '@/HOOK/usePages';
import { replace, ROUTE_NAME } from '@/Navigation/service';
import type { ServerHomeHit } from '@/Services/documents';
import type { RecentSearchEntry } from '@/State/RecentSearch';
import { logEventAnalytics } from '@/Utils/analytics';

import type { Props } from '.';
import { toRegionParams } from '../openRegion';

const PAUSE = 500;

export const useHomeSearchLogic = (props: Props) => {
  const { resultData, count, getCountries, getResultSearch, clearSearchResult, setTextSearch } = props;
  // A new one for each text that is typed, also for the same text: the country may be another one.
  const [search, setSearch] = useState({ q: '', number: 0 });
  const { q } = search;
  const setKeyword = (text: string) => setSearch(({ number }) => ({ q: text, number: number + 1 }));
  const pages = usePages(
    {
      rows: resultData,
      hasMore: resultData.length < count,
      isNeeded: !!q,
      ask: ({ offset, callback }) => getResultSearch({ q, offset, callback }),
    },
    [search],
  );
  const data = useDataToRef(props);

  const adId = props.selectedCountry?.adId;
  const [knownAdId, setKnownAdId] = useState(adId);
  if (adId !== knownAdId) {
    setKnownAdId(adId);
    // What was found in the former country stays until the next text.
    if (pages.rows.length === 0) setKeyword(q);
  }

  // What the search bars of the next screens show: the choice, or else what they have shown before.
  const chosenText = useRef(props.textSearch);
  useEffect(() => {
    getCountries();
    clearSearchResult();
    return () => void setTextSearch(chosenText.current);
  }, [getCountries, clearSearchResult, setTextSearch]);

  const handlers = useHandlers({
    ON_SELECT_COUNTRY() {
      const name = data.current.selectedCountry?.name ?? '';
      chosenText.current = name;
      data.current.setInitDataHomeMap({ textSearch: name, typeSearch: HOME_TYPE_SEARCH.COUNTRY });
      replace(ROUTE_NAME.HOME_MAP_COUNTRY);
    },
    ON_SELECT_LOCATION(hit: ServerHomeHit) {
      const keyword = hit.name ?? '';
      logEventAnalytics({ event: LOG_EVENT_ANALYTICS.HOME_SEARCH_RESULT, data: { keyword } });
      data.current.saveRecentSearch({
        searchType: RECENT_SEARCH_TYPE.HOME_SEARCH,
        data: { keyword, extraData: hit },
        isDelete: false,
      });
      chosenText.current = keyword;
      const { latitude, longitude, tableName, itemId } = hit;
      const isRegion = tableName === TYPE_RESULT_SEARCH.REGION;
      const typeSearch = isRegion ? HOME_TYPE_SEARCH.REGION : HOME_TYPE_SEARCH.LOCATION;
      data.current.setInitDataHomeMap({ textSearch: keyword, typeSearch, latitude, longitude });
      if (!isRegion) return replace(ROUTE_NAME.LOCATION_DETAIL, { data: { [`${tableName}Id`]: itemId } });
      const region = hit.adCode ? toRegionParams(hit) : undefined;
      if (region) replace(ROUTE_NAME.HOME_MAP_REGION, region);
    },
    ON_PRESS_RECENT_SEARCH_ITEM: ({ extraData }: RecentSearchEntry) =>
      handlers.ON_SELECT_LOCATION(extraData as ServerHomeHit),
  });
  const ON_CHANGE_TEXT_SEARCH = useDebounced((typed: string) => {
    const text = typed.trim();
    if (text) logEventAnalytics({ event: LOG_EVENT_ANALYTICS.HOME_SEARCH_KEYWORD, data: { keyword: text } });
    else clearSearchResult();
    setKeyword(text);
  }, PAUSE);
  return { q, pages, handlers: { ...handlers, ON_CHANGE_TEXT_SEARCH } };
};

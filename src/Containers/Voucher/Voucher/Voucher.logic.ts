/*
 * Holds the search of the voucher screen and turns it into requests for pages. Word, kind, period
 * and area live in separate pieces of state and are joined into one search object on render, which
 * usePages uses both for asking and as its dependency. The handlers change these pieces and do not
 * request vouchers themselves.
 */
import { useEffect, useState } from 'react';

import type { AreaChoice } from '@/Components/ChooseArea';
import type { ChooseCountryParams } from '@/Components/KivChooseCountry';
import { BOOKMARK_VOUCHER } from '@/Config/bookmarks';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useMergingState } from '@/HOOK/useMergingState';
import { usePages } from '@/HOOK/usePages';
import { useSearchText } from '@/Components/KivInputSearch/useSearchText';
import { push, ROUTE_NAME } from '@/Navigation/service';

import type { Props } from '.';
import { toKindSearch } from '../components/VoucherKinds';

export const useVoucherLogic = (props: Props) => {
  const { defaultCountry, voucherList, total, createdCount, getVoucherList, getCountryList } = props;
  const [state, setState] = useMergingState({
    indexCategory: BOOKMARK_VOUCHER.ALL as BOOKMARK_VOUCHER,
    startTime: '',
    endTime: '',
  });
  const [q, ON_CHANGE_TEXT_SEARCH] = useSearchText();
  // Until the user chooses here, the vouchers are those of the country that the home search is about.
  const [chosen, setChosen] = useState<AreaChoice>();
  // Once something is chosen it wins for good, and a later change of the home search's country no
  // longer has an effect here.
  const { areaList, country, isSelectedCountry } = chosen ?? {
    areaList: [],
    country: defaultCountry,
    isSelectedCountry: true,
  };
  const { indexCategory, startTime, endTime } = state;
  // adId holds either the country or the areas: country 1 gives [1], areas 48 and 50 give [48,
  // 50], and no known country gives an empty list. Days that are not set are left out entirely.
  const search = {
    q,
    ...toKindSearch(indexCategory),
    adId: isSelectedCountry ? (country?.adId ? [country.adId] : []) : areaList.map(({ id }) => id),
    ...(startTime && { startTime }),
    ...(endTime && { endTime }),
  };
  const pages = usePages(
    {
      rows: voucherList,
      hasMore: voucherList.length < total,
      ask: (page) => getVoucherList({ ...search, ...page }),
      renewedBy: createdCount,
    },
    [search],
  );

  useEffect(() => {
    getCountryList();
  }, [getCountryList]);

  // The handler reads the country through this ref when it is pressed, so it passes on the current
  // one and not that of an earlier render.
  const data = useDataToRef({ country });
  const handlers = useHandlers({
    ON_SELECT_CATEGORY: (category: BOOKMARK_VOUCHER) => setState({ indexCategory: category }),
    ON_CHOOSE_COUNTRY() {
      const params: ChooseCountryParams = {
        currentAddId: data.current.country?.adId,
        // The areas are emptied too, as they belong to the country chosen before.
        onChooseCountry: (choice) => setChosen({ areaList: [], country: choice, isSelectedCountry: true }),
      };
      push(ROUTE_NAME.CHOOSE_COUNTRY, params);
    },
    ON_CHANGE_AREA_LIST: setChosen,
    ON_MY_VOUCHER: () => push(ROUTE_NAME.MY_VOUCHER),
    ON_APPLY_PERIOD: (period: { startTime: string; endTime: string }) => setState(period),
  });
  return { state, q, country, areaList, pages, handlers: { ...handlers, ON_CHANGE_TEXT_SEARCH } };
};

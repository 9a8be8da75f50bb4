import { useState } from 'react';

import type { AreaChoice } from '@/Components/ChooseArea';
import type { ChooseCountryParams } from '@/Components/KivChooseCountry';
import { useAppSelector } from '@/HOOK/useAppStore';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { usePages } from '@/HOOK/usePages';
import { useSearchText } from '@/Components/KivInputSearch/useSearchText';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { GeneralInformationSelectors, type Area } from '@/State/GeneralInformation';
import { compareText } from '@/Utils/textFolding';

import type { Props } from '.';

export const useChooseAreaLogic = ({ navigation, route, defaultCountry, getAreaByCountryId }: Props) => {
  const { allowChooseCountry = true, initCountry, currentAreaList = [], onChooseArea } = route.params ?? {};
  const [country, setCountry] = useState(initCountry?.adId ? initCountry : defaultCountry);
  const [areaList, setAreaList] = useState<Area[]>(currentAreaList);
  const [textSearch, ON_CHANGE_TEXT] = useSearchText();
  const areas = useAppSelector(GeneralInformationSelectors.selectAreaListByCountryId(country?.adId ?? 0));
  // Those of another country can only be taken back here.
  const foreign = currentAreaList.filter(
    ({ id }) => areas.length > 0 && !areas.some((area) => area.id === id),
  );

  const pages = usePages(
    {
      rows: [...foreign, ...areas],
      isShown: ({ name }) => compareText(textSearch, name),
      hasMore: false,
      isNeeded: !!country?.adId,
      ask: ({ callback }) =>
        getAreaByCountryId({ countryId: country?.adId ?? 0, countryCode: country?.code ?? '', callback }),
    },
    [country?.adId],
  );

  const isSelectedCountry = allowChooseCountry && areaList.length === 0;
  const data = useDataToRef({ areaList, country, isSelectedCountry, onChooseArea, navigation });
  const handlers = useHandlers({
    ON_SUBMIT() {
      const { navigation: screen, onChooseArea: answer, ...choice } = data.current;
      if (!screen.isFocused()) return;
      answer?.(choice satisfies AreaChoice);
      screen.goBack();
    },
    ON_CHOOSE_COUNTRY() {
      const params: ChooseCountryParams = {
        currentAddId: data.current.country?.adId,
        onChooseCountry(chosen) {
          setCountry(chosen);
          setAreaList([]);
        },
      };
      push(ROUTE_NAME.CHOOSE_COUNTRY, params);
    },
    ON_SELECT_COUNTRY: () => setAreaList([]),
    ON_PRESS_AREA: (area: Area) =>
      setAreaList((former) => {
        const others = former.filter(({ id }) => id !== area.id);
        return others.length < former.length ? others : [...former, area];
      }),
  });
  return {
    allowChooseCountry,
    country,
    areaList,
    isSelectedCountry,
    textSearch,
    pages,
    handlers: { ...handlers, ON_CHANGE_TEXT },
  };
};

import { useState } from 'react';

import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { push, ROUTE_NAME } from '@/Navigation/service';
import type { CountryRecord } from '@/State/HomeSearch';

import type { KivChooseCountryViewProps } from './types';

/** What the country screen is given. */
export type ChooseCountryParams = {
  currentAddId?: CountryRecord['adId'];
  onChooseCountry: (country: CountryRecord) => void;
};

export function useKivChooseCountryLogic(props: KivChooseCountryViewProps) {
  const { value, defaultCountry } = props;
  // A choice holds until other countries are given: a form may get its value late.
  const given = [value?.adId, defaultCountry?.adId].join();
  const [choice, setChoice] = useState<{ country: CountryRecord; given: string }>();
  const country = choice?.given === given ? choice.country : (value ?? defaultCountry);
  const data = useDataToRef({ ...props, country, given });

  const handlers = useHandlers({
    ON_CHANGE_VALUE: () => {
      const params: ChooseCountryParams = {
        currentAddId: data.current.country?.adId,
        onChooseCountry: (chosen) => {
          setChoice({ country: chosen, given: data.current.given });
          data.current.onChangeValue?.(chosen);
        },
      };
      push(ROUTE_NAME.CHOOSE_COUNTRY, params);
    },
  });

  return {
    state: { value: country },
    handlers,
    showPlaceholder: !country,
    textShow: country && (country.name ?? ''),
  };
}

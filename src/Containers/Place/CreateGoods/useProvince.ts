import { useState } from 'react';

import { keyboard } from '@/Device/keyboard';
import { useDebounced } from '@/HOOK/useDebounced';
import { useHandlers } from '@/HOOK/useHandlers';
import type { Area } from '@/State/GeneralInformation';

import type { GoodsForm } from './form';

/** The province or city is typed, then chosen from what is found. */
export const useProvince = ({ setValues }: Pick<GoodsForm, 'setValues'>) => {
  /** What the open list shows the finds of. */
  const [q, setQ] = useState('');
  /** Where the list begins: under the field. */
  const [top, setTop] = useState(0);
  const searchSoon = useDebounced((text: string) => setQ(text.trim()), 500);
  const handlers = useHandlers({
    ON_CHANGE_TEXT(adName: string) {
      // A name that is being typed is no chosen province.
      setValues({ adName, adId: null });
      if (adName.trim()) searchSoon(adName);
      else handlers.ON_CLOSE();
    },
    ON_CHOOSE({ id, name }: Area) {
      keyboard.dismiss();
      setValues({ adId: id, adName: name ?? '' });
      handlers.ON_CLOSE();
    },
    ON_CLOSE() {
      setQ('');
      // Ends the wait of a search that is still to come.
      searchSoon('');
    },
  });
  return { q, top, setTop, ...handlers };
};
export type Province = ReturnType<typeof useProvince>;

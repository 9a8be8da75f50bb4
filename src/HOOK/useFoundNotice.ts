import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';

import { t, type TextKey } from '@/Locales';
import { hideBanners } from '@/Utils/banners';
import { showFoundMessage, showWarningMessage } from '@/Utils/flashMessage';

import { useDataToRef } from './useDataToRef';

type Options = { isAsFound: boolean; hasUnfit: boolean; hasLostMedias: boolean; drop: () => void };

const getLoss = ({ hasUnfit, hasLostMedias }: Options): TextKey | undefined => {
  if (hasLostMedias) return 'post.draft.media.gone';
  return hasUnfit ? 'form.found.unfit' : undefined;
};

/** Says that a form holds what was written earlier, and lets people drop it until they write on. */
export const useFoundNotice = (options: Options) => {
  const { isAsFound } = options;
  const data = useDataToRef(options);
  const loss = getLoss(options);
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    if (loss) showWarningMessage({ message: t(loss) });
  }, [loss]);
  useEffect(() => {
    if (!isAsFound) return;
    const action = { text: t('form.found.drop'), press: () => data.current.drop() };
    showFoundMessage({ message: t('form.found'), description: loss && t(loss), action });
    const hide = () => hideBanners((banner) => banner.action === action);
    // On another screen, such as the choice of photos, nobody would know what is discarded.
    const stop = navigation?.addListener('blur', hide);
    return () => {
      stop?.();
      hide();
    };
  }, [isAsFound, loss, data, navigation]);
};

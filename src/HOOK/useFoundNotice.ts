import { useEffect } from 'react';

import { t } from '@/Locales';
import { hideBanners } from '@/Utils/banners';
import { showFoundMessage, showWarningMessage } from '@/Utils/flashMessage';

import { useDataToRef } from './useDataToRef';

/** Says that a form holds what was written earlier, and lets people drop it until they write on. */
export const useFoundNotice = (isAsFound: boolean, hasLostMedias: boolean, drop: () => void) => {
  const data = useDataToRef({ drop });
  useEffect(() => {
    if (hasLostMedias) showWarningMessage({ message: t('post.draft.media.gone') });
  }, [hasLostMedias]);
  useEffect(() => {
    if (!isAsFound) return;
    const action = { text: t('common.discard.change'), press: () => data.current.drop() };
    const description = hasLostMedias ? t('post.draft.media.gone') : undefined;
    showFoundMessage({ message: t('form.found'), description, action });
    return () => hideBanners((banner) => banner.action === action);
  }, [isAsFound, hasLostMedias, data]);
};

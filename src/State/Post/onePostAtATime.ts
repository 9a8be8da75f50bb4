import { t } from '@/Locales';
import { showInfoMessage } from '@/Utils/flashMessage';
import { getCreatePostLoading } from '@/Utils/storeReaders';

/** The handler of a button that starts a new post: it refuses while one is on its way. */
export const CheckOnlyCreateOnePostAtOneTime = (action?: () => void) => () => {
  if (getCreatePostLoading())
    showInfoMessage({
      message: t('create.post.only.one.post.one.time.title'),
      description: t('create.post.only.one.post.one.time.description'),
    });
  else action?.();
};

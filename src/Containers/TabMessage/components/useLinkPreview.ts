import { useEffect } from 'react';

import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { useHasInternet } from '@/HOOK/useHasInternet';
import { CacheActions, CacheSelectors } from '@/State/Cache';

/** What the page at an address tells of itself. It is asked for once, and again when a lost line is back. */
export const useLinkPreview = (address = '') => {
  const dispatch = useAppDispatch();
  const preview = useAppSelector(CacheSelectors.selectPreviewLink(address));
  const isLoading = useAppSelector(CacheSelectors.selectLoadingPreviewLink(address));
  const isOffline = useHasInternet() === false;

  const isWanted = !!address && !preview && !isOffline;
  useEffect(() => {
    if (isWanted && !isLoading) dispatch(CacheActions.getPreviewLinkRequest({ url: address }));
    // oxlint-disable-next-line react/exhaustive-deps -- a request that has failed is not to follow itself
  }, [isWanted, address]);
  return { preview, isLoading, isOffline };
};

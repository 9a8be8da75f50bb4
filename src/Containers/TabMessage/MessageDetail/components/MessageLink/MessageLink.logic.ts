import { useEffect, useState } from 'react';

import { useHasInternet } from '@/HOOK/useHasInternet';
import { Size } from '@/Themes';
import { openBrowser } from '@/Utils/links';

import { MAX_MESSAGE_WIDTH } from '@/Containers/TabMessage/MessageDetail/sizes';
import type { MessageLinkViewProps } from '.';

/** Narrower pictures are cut. */
const NARROWEST = 0.6;

/** As wide as a message may be, but no higher than two fifths of the screen. */
export const getGifSize = (aspectRatio = 1) => {
  const ratio = Math.max(aspectRatio, NARROWEST);
  const height = Math.min(Math.floor(MAX_MESSAGE_WIDTH) / ratio, Size.screenHeight / 2.5);
  return { height, width: height * ratio };
};

export const useMessageLinkLogic = ({ item, linkData, loading, getPreviewLink }: MessageLinkViewProps) => {
  const { message } = item;
  const address = message || linkData?.link;
  const isOffline = useHasInternet() === false;
  const [lostPicture, setLostPicture] = useState<string>();

  // Asked again when a lost line is back.
  const isWanted = !!message && !linkData && !isOffline;
  useEffect(() => {
    if (isWanted && !loading) getPreviewLink({ url: message });
    // oxlint-disable-next-line react/exhaustive-deps -- a request that has failed is not to follow itself
  }, [isWanted, message]);

  const isGif = !!linkData?.isGifLink;
  return {
    address,
    isGif,
    isError: isGif && lostPicture === linkData.imageURL,
    // Without a line the picture tries again by itself.
    noteLostPicture: () => !isOffline && setLostPicture(linkData?.imageURL),
    open: () => void openBrowser(address),
  };
};

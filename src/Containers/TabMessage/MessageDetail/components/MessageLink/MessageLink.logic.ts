import { useState } from 'react';

import { useLinkPreview } from '@/Containers/TabMessage/components/useLinkPreview';
import { Size } from '@/Themes';
import { openBrowser } from '@/Utils/links';

import { MAX_MESSAGE_WIDTH } from '@/Containers/TabMessage/MessageDetail/sizes';
import type { MessageLinkProps } from '@/Containers/TabMessage/MessageDetail/types';

/** The least width by height of a picture: narrower ones are cut. */
const NARROWEST = 0.6;

/** As wide as a message may be, but no higher than two fifths of the screen. */
export const getGifSize = (aspectRatio = 1) => {
  const ratio = Math.max(aspectRatio, NARROWEST);
  const height = Math.min(Math.floor(MAX_MESSAGE_WIDTH) / ratio, Size.screenHeight / 2.5);
  return { height, width: height * ratio };
};

export const useMessageLinkLogic = ({ item: { message } }: MessageLinkProps) => {
  const { preview: linkData, isLoading, isOffline } = useLinkPreview(message);
  const address = message || linkData?.link;
  const [lostPicture, setLostPicture] = useState<string>();

  const isGif = !!linkData?.isGifLink;
  return {
    linkData,
    isLoading,
    address,
    isGif,
    isError: isGif && lostPicture === linkData.imageURL,
    // Without a line the picture tries again by itself.
    noteLostPicture: () => !isOffline && setLostPicture(linkData?.imageURL),
    open: () => void openBrowser(address),
  };
};

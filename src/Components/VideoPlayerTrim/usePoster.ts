import { useEffect, useState } from 'react';

import { video } from '@/Device/video';

/** The given picture, or one of the video's first moment. */
export const usePoster = (uri: string, poster?: string | null) => {
  const [taken, setTaken] = useState<string>();
  useEffect(() => {
    if (poster) return;
    let isWanted = true;
    video.thumbnail(uri, 0).then(
      (thumbnail) => isWanted && setTaken(thumbnail.uri),
      () => undefined, // The video is there without a picture under it.
    );
    return () => {
      isWanted = false;
    };
  }, [uri, poster]);
  return poster || taken;
};

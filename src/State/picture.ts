import { getImageFromMediaContent } from '@/Utils/images';

type Media = Parameters<typeof getImageFromMediaContent>[0];

/** The picture of a record as cards draw it: the first of its media, or the only one where there is no list. */
export const formatPicture = (mediaContents?: readonly Media[] | Media) => {
  const { url, urlBlur, metadata } = getImageFromMediaContent([mediaContents].flat()[0] as Media);
  const { width, height } = metadata;
  return {
    picture: url,
    pictureBlur: urlBlur,
    metadata,
    /** Width by height; missing when it isn't known. */
    aspectRatio: width && height ? width / height : undefined,
  };
};

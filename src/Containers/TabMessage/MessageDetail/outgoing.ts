import { MESSAGE_TYPE } from '@/Config/messages';
import { RESOURCE_TYPE } from '@/Config/posts';
import { getLocale } from '@/Locales';
import type { MessageAttachment, MessageRecord } from '@/State/Message';
import type { StickerRecord } from '@/State/Sticker';
import { getEncodeURI, getPostIdFromURL } from '@/Utils/links';
import { isVideo } from '@/Utils/mediaItem';
import { getRandomInt } from '@/Utils/randomValues';
import { validURL } from '@/Utils/textPatterns';

type Content = Pick<MessageRecord, 'message' | 'postId' | 'locale'> & { messageType: MESSAGE_TYPE };

/** What is encoded already stays: encoded again, the link would lead elsewhere. */
const encodeLink = (address: string) => getEncodeURI(address).replace(/%25([0-9a-f]{2})/gi, '%$1');

/** A text that is nothing but a link becomes a link message, or the post that it leads to. */
export const readContent = (text: string): Content => {
  if (!validURL(text)) return { messageType: MESSAGE_TYPE.SIMPLE, message: text, locale: getLocale() };
  const postId = getPostIdFromURL(text);
  return postId
    ? { messageType: MESSAGE_TYPE.SHARE_POST, postId }
    : { messageType: MESSAGE_TYPE.LINK, message: encodeLink(text), locale: getLocale() };
};

export const readSticker = ({ picture: url, pictureBlur: urlBlur, metadata }: StickerRecord) => {
  const picture = { url, urlTiny: url, urlBackground: url, urlBlur, metadata };
  const attachments = [{ ...picture, resourceType: RESOURCE_TYPE.IMAGE }];
  return { messageType: MESSAGE_TYPE.STICKER, attachments, locale: getLocale() };
};

const MOST_IMAGES = 4;

/** Groups of one to four, so that the conversation looks lively. */
const getSpitImages = <Media>(images: readonly Media[]) => {
  const runs: Media[][] = [];
  for (let start = 0; start < images.length; start += runs.at(-1)!.length)
    runs.push(images.slice(start, start + getRandomInt(1, MOST_IMAGES)));
  return runs;
};

/** The messages that a choice of media becomes: pictures in groups, then each video by itself. */
export const getMediaRuns = (medias: readonly MessageAttachment[]) => {
  const images = medias.filter(({ resourceType }) => resourceType === RESOURCE_TYPE.IMAGE);
  return [...getSpitImages(images), ...medias.filter(isVideo).map((video) => [video])];
};

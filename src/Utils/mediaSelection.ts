/*
 * Decides what one tap on a picture or video does: add it, bring it to the front, take it out or
 * refuse it. The tapped item first gets its video address, then a single selection is settled at
 * once, while a multiple one depends on whether the item is already selected and shown large.
 * Refusals raise a warning and hand the old selection back. The given list is not changed; new
 * lists hold renumbered copies.
 */
import { MAX_MEDIA, MAX_VIDEO, VIDEO_MAX_TIME } from '@/Config/postLimits';
import { library } from '@/Device/library';
import { t } from '@/Locales';
import { showWarningMessage } from './flashMessage';
import { isVideo, type MediaItem } from './mediaItem';
import { getAssetUriByOS } from './mediaSource';

type SelectionRequest = {
  isMultiImageSelect?: boolean;
  mediasSelected?: MediaItem[] | null;
  /** The selected item that is shown large. */
  imageEditing?: MediaItem;
  /** The item that the user has tapped. */
  imageSelected: MediaItem;
  /**
   * Without it the number of items is not checked. `maxMedia` only fills in the text of the
   * warning.
   */
  limit?: number;
  maxVideo?: number;
  maxMedia?: number;
  /** Shown in place of the usual text when the limit is reached. */
  warningMessage?: string;
};

/** Without `newImagesSelected` the selection stays as it was. */
export type SelectionResult = {
  /**
   * Undefined also when the last item was taken out; `newIndex` is -1 then.
   */
  newImageEditting?: MediaItem;
  newImagesSelected?: MediaItem[];
  newIndex?: number;
  warning?: true;
};

const countVideos = (medias: MediaItem[]) => medias.filter(isVideo).length;

/**
 * Pictures, and videos without a text id, pass through as the same object. A failing library
 * lookup rejects the whole tap.
 */
const withVideoAddress = async (media: MediaItem): Promise<MediaItem> =>
  isVideo(media) && typeof media.id === 'string'
    ? { ...media, videoUri: getAssetUriByOS(await library.getAsset(media.id)) }
    : media;

/**
 * Indexes follow the order in the list, so they stay without gaps after a removal: b1 c2 becomes
 * b0 c1.
 */
const renumber = (medias: MediaItem[]) => medias.map((media, index) => ({ ...media, index }));

/** Works out the selection after one tap in a grid of pictures; nothing when the tap changes nothing. */
export const handleSelectPhoto = async (request: SelectionRequest): Promise<SelectionResult | undefined> => {
  const { isMultiImageSelect, imageEditing, limit, warningMessage } = request;
  const { maxVideo = MAX_VIDEO, maxMedia = MAX_MEDIA } = request;
  const selected = request.mediasSelected ?? [];
  const tapped = await withVideoAddress(request.imageSelected);

  // Leaving out the second argument keeps the item shown so far; the single selection passes the
  // tapped one instead.
  const refuse = (message: string, newImageEditting = imageEditing): SelectionResult => {
    showWarningMessage({ message });
    return { newImageEditting, newImagesSelected: selected, warning: true };
  };

  if (!isMultiImageSelect) {
    if (countVideos([tapped]) > maxVideo) return refuse(t('post.create.video.limit.one'), tapped);
    // A missing duration counts as 0 and passes, as does one exactly at the maximum.
    if ((tapped.playableDuration ?? 0) > VIDEO_MAX_TIME) return refuse(t('post.create.video.limit'), tapped);
    return { newImagesSelected: [tapped], newImageEditting: tapped, newIndex: 0 };
  }

  // Items are the same when their `uri` is, whatever their id. The limits below apply only to new
  // items, so a full selection can still be browsed and reduced.
  const position = selected.findIndex(({ uri }) => uri === tapped.uri);
  if (position < 0) {
    if (isVideo(tapped) && countVideos(selected) >= maxVideo) return refuse(t('post.create.video.limit.one'));
    if (limit !== undefined && selected.length >= limit)
      return refuse(warningMessage || t('post.create.media.limit', { maxMedia }));
    const newImagesSelected = renumber([...selected, tapped]);
    return { newImagesSelected, newImageEditting: newImagesSelected.at(-1), newIndex: selected.length };
  }
  // An item has to be in front before a tap removes it: the first tap shows it, the next takes it
  // out.
  if (tapped.uri !== imageEditing?.uri)
    return selected.length === 1 ? undefined : { newImageEditting: tapped, newIndex: position };

  const newImagesSelected = renumber(selected.filter(({ uri }) => uri !== tapped.uri));
  // The last remaining item comes to the front: a, b, c without a gives b0 c1 and index 1.
  const newIndex = newImagesSelected.length - 1;
  return { newImagesSelected, newImageEditting: newImagesSelected[newIndex], newIndex };
};

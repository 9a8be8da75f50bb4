import type { MessageAttachment } from '@/State/Message';
import { Size } from '@/Themes';
import { getImageRatio } from '@/Utils/mediaItem';

import { MAX_MESSAGE_WIDTH } from '@/Containers/TabMessage/MessageDetail/sizes';

/** The least width by height of a picture: narrower ones are cut. */
const NARROWEST = 0.6;

const getRowCount = (count: number) => (count === 4 ? 2 : Math.min(count, 3));

/** One picture keeps its form, several stand as squares in rows. */
export const getMediaLayout = (attachments: readonly MessageAttachment[]) => {
  const rowCount = getRowCount(attachments.length);
  const isSingle = rowCount === 1;
  const margin = isSingle ? 0 : Math.floor(Size.width3);
  const ratio = isSingle ? Math.max(getImageRatio(attachments[0]), NARROWEST) : 1;
  const widest = Math.floor((MAX_MESSAGE_WIDTH - (isSingle ? 0 : rowCount * margin)) / rowCount);
  const height = Math.min(widest / ratio, Size.screenHeight / 2);
  const width = height * ratio;
  return { rowCount, margin, width, height, blockWidth: rowCount * (width + margin) };
};

import { StickerSelectors } from '@/State/Sticker';
import { connectV2 } from '@/Utils/connect';

import { StickerView } from './Sticker';

const mapStateToProps = {
  stickerTypeList: StickerSelectors.selectStickerTypeList,
  stickerRecentList: StickerSelectors.selectStickerRecentList,
};

/** Offers stickers, and emoji where they are asked for; give it a height. */
export const Sticker = connectV2(mapStateToProps)(StickerView);

export default Sticker;

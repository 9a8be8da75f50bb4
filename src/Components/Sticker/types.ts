import type { StyleProp, ViewStyle } from 'react-native';

import type { AnimatedViewStyle } from '@/Components/KivText';
import type { EMOJI_LIST } from '@/Constants/emojis';
import type { StickerRecord, StickerTypeRecord } from '@/State/Sticker';

export type Emoji = (typeof EMOJI_LIST)[number];

export type StickerChoices = {
  onChooseSticker: (sticker: StickerRecord) => void;
  /** With it the panel has a tab of emoji. */
  onChooseEmoji?: (emoji: Emoji) => void;
};

export type StickerLists = {
  stickerTypeList: StickerTypeRecord[];
  stickerRecentList: StickerRecord[];
};

export type StickerViewProps = StickerChoices &
  StickerLists & {
    /** The tab shown first: "recent", "emoji" or the id of a pack. */
    defaultTabKey?: string;
    onChangeTabKey?: (key: string) => void;
    containerStyle?: AnimatedViewStyle;
    tabStyle?: StyleProp<ViewStyle>;
    tabBarContainerStyle?: StyleProp<ViewStyle>;
  };

import type { EMOTICON_TYPE } from '@/Config/emoticons';
import { ACCESS_TYPE, ACCESS_TYPE_ICON_JSON } from '@/Config/posts';
import { REACTION_JSON } from '@/Constants/reactions';
import { Colors } from '@/Themes/colors';

export const getIconAccessType = (accessType?: ACCESS_TYPE | null) =>
  ACCESS_TYPE_ICON_JSON[accessType ?? ACCESS_TYPE.PRIVATE] ?? ACCESS_TYPE_ICON_JSON.PRIVATE;

/** The key of a reaction's name. */
export const getEmoticonNameByEmoticonType = (emoticonType?: EMOTICON_TYPE | null) =>
  emoticonType ? REACTION_JSON[emoticonType]?.name : 'emoticon.name.like';

export const getEmoticonColorByEmoticonType = (emoticonType?: EMOTICON_TYPE | null) =>
  emoticonType ? REACTION_JSON[emoticonType]?.color : Colors.black;

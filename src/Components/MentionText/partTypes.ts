import { partTypes } from '@/Constants/mentions';
import { MENTION_TYPE } from '@/Config/posts';
import type { PartType } from '@/Components/mentionKit';

/** The app's kinds of mention in other colours. */
export const getPartTypes = (userColor: string, placeColor: string): PartType[] =>
  partTypes.map((partType) => ({
    ...partType,
    textStyle: { color: partType.type === MENTION_TYPE.USER ? userColor : placeColor },
  }));

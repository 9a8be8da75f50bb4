import type { ValueOf } from './valueOf';
import { lookup } from './lookup';

/** The seven reactions, in the order of the picker. */
export const EMOTICON_TYPE = {
  LIKE: 'LIKE',
  LOVE: 'LOVE',
  HAHA: 'HAHA',
  WOW: 'WOW',
  WORRY: 'WORRY',
  CRY: 'CRY',
  ANGRY: 'ANGRY',
} as const;
export type EMOTICON_TYPE = ValueOf<typeof EMOTICON_TYPE>;

/** Shown where a post or comment has no reactions yet. */
export const defaultEmoticon = [{ emoticonType: EMOTICON_TYPE.LIKE }];

/** A comment that is nothing but one of these is sent as the emoji. */
export const TEXT_TO_ICON_JSON = lookup({
  ':D': '😃',
  ':)': '🙂',
  ':P': '😜',
  ':(': '😞',
  '<3': '❤️',
  '=_=': '😑',
  ':ok': '👌',
  ':like': '👍',
  ':clap': '👏',
  ':love': '😍',
});

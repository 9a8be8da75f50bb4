/*
 * Gives each reaction its picture, badge picture, translation key and colour, once as a list and
 * once through byId for reaching a reaction by its id. The list is the source of both, so a
 * reaction is added or changed there. The two pictures are the same except for LOVE, whose badge
 * is reactionHeart instead of reactionHeartCircle.
 */
import { byId } from '@/Config/lookup';
import { EMOTICON_TYPE } from '@/Config/emoticons';
import { Colors } from '@/Themes/colors';
import { Images } from '@/Themes/images';

/** In the order of the picker. */
export const REACTION_LIST = [
  {
    id: EMOTICON_TYPE.LIKE,
    source: Images.like,
    badgeSourceForParlo: Images.like,
    name: 'emoticon.name.like',
    color: Colors.azureRadiance,
  },
  {
    id: EMOTICON_TYPE.LOVE,
    source: Images.reactionHeartCircle,
    badgeSourceForParlo: Images.reactionHeart,
    name: 'emoticon.name.love',
    color: Colors.crimson,
  },
  {
    id: EMOTICON_TYPE.HAHA,
    source: Images.reactionHaha,
    badgeSourceForParlo: Images.reactionHaha,
    name: 'emoticon.name.haha',
    color: Colors.sunglow,
  },
  {
    id: EMOTICON_TYPE.WOW,
    source: Images.reactionWow,
    badgeSourceForParlo: Images.reactionWow,
    name: 'emoticon.name.wow',
    color: Colors.sunglow,
  },
  {
    id: EMOTICON_TYPE.WORRY,
    source: Images.reactionSad,
    badgeSourceForParlo: Images.reactionSad,
    name: 'emoticon.name.worry',
    color: Colors.sunglow,
  },
  {
    id: EMOTICON_TYPE.CRY,
    source: Images.reactionHuhu,
    badgeSourceForParlo: Images.reactionHuhu,
    name: 'emoticon.name.cry',
    color: Colors.sunglow,
  },
  {
    id: EMOTICON_TYPE.ANGRY,
    source: Images.reactionAngry,
    badgeSourceForParlo: Images.reactionAngry,
    name: 'emoticon.name.angry',
    color: Colors.carnation,
  },
] as const;

/**
 * Derived from the list and not written out again, so the two cannot disagree about a reaction.
 */
export const REACTION_JSON = byId(REACTION_LIST);

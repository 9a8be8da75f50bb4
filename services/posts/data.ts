import type { AccessType, EmoticonType, PostType } from '../generated.ts';
import type { PlaceLink } from '../places/data.ts';
import { Table } from '../table.ts';

/** The place that a post is about: at most one of the ids is there. */
type SubjectIds = PlaceLink & { storeId?: number | null; transportId?: number | null };

/** All ways to react, to posts and comments as to messages. */
export const REACTION_KINDS: EmoticonType[] = ['LIKE', 'LOVE', 'HAHA', 'WOW', 'WORRY', 'CRY', 'ANGRY'];
/** Who reacted, and how; the newest is the last. */
export type Reactions = Map<number, EmoticonType>;

export type PostRow = SubjectIds & {
  id: number;
  creatorId: number;
  createdAt: string;
  postType: PostType;
  accessType: AccessType;
  showOnProfile: boolean;
  isPublicCommunity: boolean;
  /** With mention markup. */
  rawContent: string;
  mediaIds: number[];
  /** The name of one of the backgrounds. */
  background?: string;
  /** The colour of the text, where the writer has chosen another than the background's own. */
  textColor?: string;
  taggedUserIds: number[];
  /** The province that it is about. */
  regionId?: number;
  /** The writer's rating of the place, 0 to 100. */
  point?: number;
  planId?: number;
  /** JSON text. */
  metadata?: string;
  /** The post that this one shares. */
  sourceId?: number;
  reactions: Reactions;
  blockedAt?: string;
  blockMessage?: string;
  reasonBlockKey?: string;
};

export const postTables = () => ({ posts: new Table<PostRow>() });

/** "@[Lan](userId:12)" becomes "Lan". */
export const withoutMarkup = (text: string) =>
  text.replace(/[@&]\s*\[([^\]]*)\]\s*\([a-z]+\s*[:=]\s*\d+\)/gi, '$1');

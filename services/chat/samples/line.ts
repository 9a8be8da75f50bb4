/** One message of a sample conversation. */
export type Line = {
  /** Who writes; the other one of a pair is 0. */
  by: number;
  text?: string;
  /** Pictures or a clip, as an album takes them. */
  media?: string;
  /** The number of a sticker. */
  sticker?: number;
  /** One of the services' own pages. */
  link?: string;
  postId?: number;
  /** How many messages back stands the one that this answers. */
  answers?: number;
  isForward?: boolean;
  /** What it is when none of the above tells, such as DELETED_MESSAGE. */
  kind?: string;
  /** Whom a notice is about. */
  about?: number[];
  newName?: string;
  /** How many reactions of each kind, such as "LIKE 2 HAHA 25". */
  reactions?: string;
  locale?: string;
};

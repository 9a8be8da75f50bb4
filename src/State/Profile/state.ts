import type { EarlyFollows } from '../Follow/earlyFollows';
import type {
  AppleAccountInfo,
  BlockInfo,
  PostEntry,
  PostGroup,
  PostGroupList,
  PostGroupEntry,
  UserRecord,
} from './records';

export const NOT_BLOCKED: BlockInfo = { isBlocked: false, blockMessage: '', blockKey: '' };

export const initialState = {
  token: '',
  refreshToken: '',
  currentUserId: null as number | null,
  isSetPassword: false,
  lastUserEmail: '',
  blockInfo: null as BlockInfo | null,
  appleAccountInfo: { user: '', givenName: '', familyName: '', email: '' } as AppleAccountInfo,
  tokenFb: '',
  loadingTokenFb: false,

  /** Every user the app has met, by id. */
  objectUsers: {} as Record<number, UserRecord>,
  earlyFollows: {} as EarlyFollows,
  loadingUpdateAvatar: false,
  loadingUpdateCover: false,

  postTime: [] as PostGroupEntry[],
  countPostTime: 0,
  loadingPostTime: false,
  /** Which days or areas each of the next lists shows. */
  groupsShown: {} as Partial<Record<PostGroupList, string>>,
  postTimeDetail: [] as PostGroup[],
  postTimeSearch: [] as PostGroup[],
  postLocation: [] as PostGroupEntry[],
  countPostLocation: 0,
  postLocationDetail: [] as PostGroup[],
  postLocationSearch: [] as PostGroup[],
  listPostProfile: [] as PostEntry[],
  /** Which open screen that list is for: they take it in turns. */
  listPostProfileKey: '',
  totalListPostProfile: 0,
  loadingListPostProfile: false,
};
export type ProfileState = typeof initialState;

/** Lays what was learnt over what is known of that user. */
export const mergeUser = (state: ProfileState, id: number | null | undefined, learnt: UserRecord) => {
  if (id) state.objectUsers[id] = { ...state.objectUsers[id], ...learnt };
};

import { createAction } from '@reduxjs/toolkit';
import type { VariablesOf } from 'gql.tada';

import type { POST_TYPE, SHOW_ON_MODE } from '@/Config/posts';
import type {
  CREATE_POST_MUTATION,
  CREATE_SHARE_MY_MAP,
  CREATE_SHARE_PLAN_POST,
  CREATE_SHARE_POST,
  GET_TAGGED_USER_POST_QUERY,
  ItemOf,
  ResultOf,
  ServerPost,
  UPDATE_POST_MUTATION,
} from '@/Services/documents';
import type { MediaItem } from '@/Utils/mediaItem';

import type { Callback } from '../routine';
import type { PostLocation, PostRecord } from './formatters';

type Input<Document> = VariablesOf<Document> extends { input: infer Fields } ? Fields : never;

export type Write = {
  /** What is written, such as the key of its draft: a newer attempt at it ends the offer to try this one again. */
  subject?: string;
  /** Does something else than sending the same request again. */
  onRetry?: () => void;
} & Callback;

export type CreatePost = Omit<Input<typeof CREATE_POST_MUTATION>, 'mediaContentIds' | 'myCoordinates'> & {
  medias?: MediaItem[];
  /** Left out when they are no point on earth. */
  myCoordinates?: { latitude?: number | null; longitude?: number | null } | null;
  creatorId?: number;
} & Write;
export type SharePlan = Input<typeof CREATE_SHARE_PLAN_POST> & Write;
export type ShareMyMap = Omit<Input<typeof CREATE_SHARE_MY_MAP>, 'mediaContentId'> & {
  /** The picture of the map. */
  medias?: MediaItem[];
} & Write;
type SharePost = { input: Input<typeof CREATE_SHARE_POST> } & Write;

export type UpdatePost = {
  id: number;
  input: Omit<Input<typeof UPDATE_POST_MUTATION>, 'mediaContentIds'>;
  /** All media after the change, the kept ones too; without it they stay as they are. */
  medias?: MediaItem[];
  shouldRefreshProfile?: boolean;
} & Write;

export type TaggedUser = ItemOf<ResultOf<typeof GET_TAGGED_USER_POST_QUERY>['getTaggedUserByPostId']['data']>;
type TaggedUserPage = { postId: number; offset: number; count: number; listTaggedUser: TaggedUser[] };

/** Set where another post than the one of the progress bar is meant. */
type Share = { isShare?: boolean };

type NewPost = {
  post: ServerPost;
  showOnMode?: SHOW_ON_MODE | null;
  resourceType?: string;
  indexAnimation?: number;
} & Share;

const on = <Payload = void>(name: string) => createAction<Payload>(`Post/${name}`);

export const PostActions = {
  setProgressPostUser: on<{ progress: number; isShare?: boolean }>('setProgressPostUser'),

  createPostRequest: on<CreatePost>('createPostRequest'),
  /** Also for a shared plan and a shared map. */
  createPostSuccess: on<NewPost>('createPostSuccess'),
  createPostFailure: on<Share | undefined>('createPostFailure'),
  createSharePlanPostRequest: on<SharePlan>('createSharePlanPostRequest'),
  createShareMyMapPostRequest: on<ShareMyMap>('createShareMyMapPostRequest'),
  createSharePostRequest: on<SharePost>('createSharePostRequest'),
  /** `postId` is the post that the new one shares. */
  createSharePostSuccess: on<{ post: ServerPost; postId: number }>('createSharePostSuccess'),

  importDataPostJson: on<{ data: Record<number, PostRecord> }>('importDataPostJson'),
  importItemPostJson: on<{ data?: ServerPost | null }>('importItemPostJson'),
  deleteItemPostJson: on<{ postId?: number }>('deleteItemPostJson'),
  /** Takes the id of the post. */
  getPostById: on<number>('getPostById'),
  getPostByIdFailure: on<number>('getPostByIdFailure'),

  deletePostRequest: on<{ postId: number; postType: POST_TYPE } & Callback>('deletePostRequest'),
  /** `location` is there for a review. */
  deletePostSuccess: on<{ postId: number; postType: POST_TYPE; location?: PostLocation }>(
    'deletePostSuccess',
  ),
  deletePostFailure: on<{ postId: number }>('deletePostFailure'),

  updatePostRequest: on<UpdatePost>('updatePostRequest'),
  updatePostSuccess: on<{ id: number; showOnMode?: SHOW_ON_MODE | null }>('updatePostSuccess'),
  updatePostFailure: on('updatePostFailure'),

  getTaggedUserPostRequest: on<{ postId: number; input: { limit: number; offset: number } } & Callback>(
    'getTaggedUserPostRequest',
  ),
  getTaggedUserPostSuccess: on<TaggedUserPage>('getTaggedUserPostSuccess'),
};

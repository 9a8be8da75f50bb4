import type { ParamsOf } from '@/Navigation/service';

/** What is to be written; all of it may be missing. */
export type CreatePostParams = ParamsOf<'CREATE_POST'>;

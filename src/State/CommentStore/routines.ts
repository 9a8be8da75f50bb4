import { createChildComment, createComment } from './createRoutines';
import { deleteComment, updateChildComment, updateComment } from './editRoutines';
import { getChildComment, getComment, renewComment } from './pageRoutines';
import { leaveOutBlocked } from './watchers';

export const reads = [getComment, getChildComment, renewComment];
export const writes = [createComment, createChildComment, updateComment, updateChildComment, deleteComment];
export const watchers = [leaveOutBlocked];

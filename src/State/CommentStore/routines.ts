import { createChildComment, createComment } from './createRoutines';
import { deleteComment, updateChildComment, updateComment } from './editRoutines';
import { getChildComment, getComment, renewComment } from './pageRoutines';

export const reads = [getComment, getChildComment, renewComment];
export const writes = [createComment, createChildComment, updateComment, updateChildComment, deleteComment];

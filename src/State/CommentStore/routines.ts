import { createChildComment, createComment } from './createRoutines';
import { deleteComment, updateChildComment, updateComment } from './editRoutines';
import { getChildComment, getComment } from './pageRoutines';

export const reads = [getComment, getChildComment];
export const writes = [createComment, createChildComment, updateComment, updateChildComment, deleteComment];

import { md5 } from './md5';

const WEEK = 7 * 24 * 3600 * 1000;

/** 32 hexadecimal digits. Tells things apart and keeps nothing secret. */
export const generateUUID = () => md5(new Date(Date.now() + WEEK).toISOString() + Math.random());

/** The creation time that a new chat message carries. */
export const getMessageCreateAt = () => new Date().toISOString();

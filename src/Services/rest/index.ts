export { AuthServiceApi } from './authentication';
export { needData } from './client';
export { customFetch } from './customFetch';
export { MessageServiceApi } from './message';
export type * from './messageRecords';
export { removeToken, setToken } from './token';

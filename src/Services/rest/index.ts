export { AuthServiceApi, type SignInAnswer } from './authentication';
export { needData, type Refusal, type Reply } from './client';
export { customFetch, isRequestSuccess } from './customFetch';
export { MessageServiceApi } from './message';
export type * from './messageRecords';
export { removeToken, setToken } from './token';
export { WeatherServiceApi, type ServerWeather } from './weather';

export { Map, Map as default } from './Map';
export type { MapPlace, MapProps, MapRef } from './types';

export { Map as default } from './Map';
export type { MapPlace, MapRef } from './types';

export { Map as PlainMap } from '@/Device/map';
export { Map as default } from './Map';
export { MiniMap } from './MiniMap';
export type { MapPlace, MapRef } from './types';

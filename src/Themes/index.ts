export { Colors, DarkColors, getDarkColorBy, getTextColor } from './colors';
export { Device } from './device';
export { getFrame } from './frame';
export { Images, NamedImages } from './images';
export { HEADER_HEIGHT, Metrics } from './metrics';
export { Styles } from './sharedStyles';
export { Size } from './size';
export { KivStyleSheet, objectMapScale, type DesignStyle } from './styleSheet';
export { TEXT_TYPE } from './textType';

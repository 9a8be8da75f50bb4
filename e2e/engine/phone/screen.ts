export const WINDOW = { width: 390, height: 800, scale: 3, fontScale: 1 };
export const PIXELS = { ...WINDOW, width: 1170, height: 2400, densityDpi: 480 };
export const STATUS_BAR = 24;
export const SAFE_AREA = {
  insets: { top: STATUS_BAR, left: 0, right: 0, bottom: 24 },
  frame: { x: 0, y: 0, width: WINDOW.width, height: WINDOW.height },
};

/**
 * Screens that another one covers live on, as they do in a browser. The library could freeze them, but React ends
 * their layout effects then and begins all of them anew on the way back: lists would ask again, what a page has
 * loaded would be thrown away, and nobody could reach a view in them meanwhile.
 */
export const prepareCoveredScreens = () => undefined;

/** A browser keeps its own bars outside the page. */
export const insets = { top: 0, bottom: 0 };

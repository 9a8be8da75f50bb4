/** What the stack hands to a screen, as far as these screens use it. */
export type ScreenProps<Params extends object = object> = { route: { params?: Params } };

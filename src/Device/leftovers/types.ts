/** Plain files that nothing deletes by itself, or late. */
export type Leftovers = {
  /** All pictures that were shown, and what was taken, cut, made smaller or saved. To be called when a user leaves. */
  removeMedia(): Promise<void>;
  /** What uploads have left that the end of the app has cut off. To be called once, before any upload. */
  removeUploads(): void;
};

/** Both answer whether it was done. */
export type Sharing = {
  copy(text: string): Promise<boolean>;
  /** Lets the user choose an app for the text. */
  share(text: string): Promise<boolean>;
};

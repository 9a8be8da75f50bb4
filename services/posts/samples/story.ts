/** An experience that somebody tells. In its text, "&{Chợ Hàn}" names a place and "@{2}" a user. */
export type Story = {
  text: string;
  /** The province. */
  at?: string;
  /** As an album takes them. */
  media?: string;
  /** What stands behind a text without pictures. */
  background?: string;
  tagged?: number[];
};

type PageHead = {
  type: string;
  /** In bytes; 0 when the server does not tell. */
  length: number;
};

export type PagePreview = {
  title: string;
  description: string;
  image?: { url: string; width?: number; height?: number };
  link: string;
};

/** Reads foreign pages: only http and https, never a private address, `null` for all that cannot be read. */
export type PageReader = {
  head(url: string, signal?: AbortSignal): Promise<PageHead | null>;
  preview(url: string): Promise<PagePreview | null>;
};

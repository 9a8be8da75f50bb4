export type UploadPart = {
  name: string;
  filename: string;
  /** Content type, such as "image/jpeg". */
  type: string;
  uri: string;
};

export type UploadRequest = {
  url: string;
  headers?: Record<string, string>;
  /** Sent in this order. */
  parts: UploadPart[];
  timeoutMs?: number;
  onProgress?(sent: number, total: number): void;
  signal?: AbortSignal;
};

export type UploadAnswer = {
  ok: boolean;
  /** 0 when no answer came: no network, time-out or abort. */
  status: number;
  /** The body, `null` when it is no JSON. */
  json(): unknown;
};

/** Fails when a file cannot be read. */
export type Upload = (request: UploadRequest) => Promise<UploadAnswer>;

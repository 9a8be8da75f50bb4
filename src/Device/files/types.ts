export type Files = {
  /** In bytes; 0 for a file that is not there. */
  size(uri: string): Promise<number>;
  /** Content type; "" when it is not known. */
  type(uri: string): Promise<string>;
  /** Gives the address of the local copy, which takes the name given; fails when there is none. */
  download(url: string, name: string): Promise<string>;
  /** Puts a copy of that name into the cache, in place of a former one, and gives its address. */
  copy(uri: string, name: string): Promise<string>;
  /** Path of the folder for what the app keeps, without a "/" at its end. */
  documentFolder(): string;
  /** A file that is already gone is no failure. */
  remove(uri: string): Promise<void>;
};

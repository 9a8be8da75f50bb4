/** Values of any length, encrypted at rest on phones. */
export type Storage = {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, text: string): Promise<void>;
  removeItem(key: string): Promise<void>;
};

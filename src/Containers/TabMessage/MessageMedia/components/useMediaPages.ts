import { usePages } from '@/HOOK/usePages';

type Entry = { id?: string; createdAt?: string };
type Request = { conversationCode: string; lastTs?: string; callback: (error?: unknown) => void };

export type MediaPagesProps<Row extends Entry> = {
  conversationCode: string;
  data: readonly Row[];
  ask: (request: Request) => void;
};

/** Nobody tells how many there are: the list goes on until a page brings nothing. */
export const useMediaPages = <Row extends Entry>({ conversationCode, data, ask }: MediaPagesProps<Row>) =>
  usePages({
    rows: data,
    isNeeded: !!conversationCode,
    ask: ({ offset, callback }) =>
      ask({ conversationCode, lastTs: offset > 0 ? data.at(-1)?.createdAt : undefined, callback }),
  });

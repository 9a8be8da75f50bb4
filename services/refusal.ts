/** A refusal that the app tells apart by its code. */
export class Refusal extends Error {
  readonly status?: number;
  readonly blockMessage?: string;

  constructor(code: string, { status, blockMessage }: { status?: number; blockMessage?: string } = {}) {
    super(code);
    this.status = status;
    this.blockMessage = blockMessage;
  }
}

/** Cuts the connection without an answer, as a lost network does. */
export class Dropped extends Error {}

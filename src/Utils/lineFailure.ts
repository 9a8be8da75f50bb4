/**
 * No answer came. The clients of the services say so themselves: by its looks a lost line cannot be told from a
 * fault in our own code.
 */
export class LineFailure extends Error {
  constructor(cause?: unknown) {
    super(cause instanceof Error ? cause.message : 'No answer', { cause });
  }
}

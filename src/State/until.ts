const PATIENCE = 15_000;

/** For tests: waits for a state, however busy the machine is, and says what never came. */
export const until = async (isSo: () => boolean) => {
  const end = Date.now() + PATIENCE;
  while (!isSo()) {
    if (Date.now() > end) throw new Error(`It never came to ${isSo}`);
    await new Promise((resolve) => setTimeout(resolve, 5));
  }
};

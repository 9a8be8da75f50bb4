/** A line that stumbles is often back at once. */
const PAUSES = [300, 1500];

const pause = (duration: number) =>
  new Promise<void>((resolve) => {
    setTimeout(resolve, duration);
  });

/** Loads a part of the app's code, at most three times. */
export const loadPatiently = async <Code>(load: () => Promise<Code>): Promise<Code> => {
  for (const duration of PAUSES) {
    try {
      return await load();
    } catch {
      await pause(duration);
    }
  }
  return load();
};

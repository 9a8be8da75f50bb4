import { Platform } from 'react-native';
import { Video } from 'react-native-compressor';

/** Time for the next step of the same work, so that the system does not suspend the app between two of them. */
const PAUSE_MS = 3000;

let running = 0;
let ending: ReturnType<typeof setTimeout> | undefined;

// Both refuse when there is nothing to do: the time is asked for already, or the system has taken it back.
const askForTime = () => void Video.activateBackgroundTask().catch(() => {});
const giveTimeBack = () => void Video.deactivateBackgroundTask().catch(() => {});

/**
 * Asks iOS for time, about half a minute, to go on with the work when the user leaves the app. Android lets
 * it run by itself.
 */
export async function finishInBackground<T>(work: () => Promise<T>): Promise<T> {
  if (Platform.OS !== 'ios') return work();
  running += 1;
  clearTimeout(ending);
  askForTime();
  try {
    return await work();
  } finally {
    running -= 1;
    if (!running) ending = setTimeout(giveTimeBack, PAUSE_MS);
  }
}

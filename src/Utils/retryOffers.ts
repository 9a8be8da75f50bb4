import { hideBanners } from './banners';
import { showErrorCreatePost, showErrorMessage } from './flashMessage';

/** What is tried: a text for a post that is being written, or an object for what has no name, such as an open list. */
export type Subject = string | object;
type Attempt = { onRetry?: () => void };

/** Only the last attempt at a thing may be tried again: a former one would undo or double it. */
const newest = new Map<Subject, Attempt>();

/** The thing is gone, or nobody looks at it any more: the offer to try it again goes. */
export const endAttempts = (subject: Subject) => {
  const onRetry = newest.get(subject)?.onRetry;
  newest.delete(subject);
  if (onRetry) hideBanners((banner) => banner.onRetry === onRetry);
};

/** Called at a log-out: the next user must not retry what the former one has sent. */
export const endAllAttempts = () => {
  newest.clear();
  hideBanners(({ onRetry }) => !!onRetry);
};

/**
 * Call it before something is sent that can be tried again: the offer of the former attempt goes. What it returns
 * tells of a failure and offers `tryAgain`, which must work from anywhere: the user may have left the screen.
 */
export const beginAttempt = (subject: Subject) => {
  endAttempts(subject);
  const attempt: Attempt = {};
  newest.set(subject, attempt);
  const isNewest = () => newest.get(subject) === attempt;

  return (message: string, tryAgain: () => void) => {
    if (!isNewest()) return showErrorMessage({ message });
    attempt.onRetry = () => {
      if (isNewest()) tryAgain();
    };
    showErrorCreatePost({ message, onRetry: attempt.onRetry });
  };
};

import { t } from '@/Locales';
import { uploadMedia } from '@/Services/media/upload';
import { getCurrentUserId } from '@/Utils/currentUser';
import { showErrorMessage } from '@/Utils/flashMessage';
import { LineFailure } from '@/Utils/lineFailure';
import type { MediaItem } from '@/Utils/mediaItem';
import { QuietFailure } from '@/Utils/tellFailure';

import { formatMediaUpload } from './Post/media';

type Options = Omit<Parameters<typeof uploadMedia>[0], 'medias'> & { failedText?: string };

/**
 * Uploads picked pictures and videos and gives what the service made of them, in order. The user hears of a refusal
 * and of a file that cannot be read; a lost line is told by whoever asked.
 */
export const uploadFiles = async (
  medias: readonly MediaItem[] = [],
  { failedText = t('upload.failure'), ...request }: Options = {},
) => {
  if (medias.length === 0) return [];
  const sender = getCurrentUserId();
  const fail = (reason: string, message = failedText): never => {
    // A user who has been signed out meanwhile is told why.
    if (getCurrentUserId() === sender) showErrorMessage({ message });
    throw new QuietFailure(reason);
  };
  const response = await uploadMedia({ medias, ...request }).catch((unreadable: Error) =>
    fail(unreadable.message, t('upload.unreadable')),
  );
  const answer = response.json();
  if (Array.isArray(answer)) return answer;
  if (response.status === 0) throw new LineFailure();
  return fail(answer.message);
};

export const uploadIds = async (...given: Parameters<typeof uploadFiles>) =>
  (await uploadFiles(...given)).map(({ id }) => id);

/**
 * The ids of all media of a form, for the server: those that it has come first, whatever their place among the
 * new ones, which are uploaded. Without a list there is nothing to change.
 */
export const getMediaContentIds = async (medias?: readonly MediaItem[] | null, options?: Options) => {
  if (!medias) return undefined;
  const { mediasUpload, mediaIds } = formatMediaUpload(medias);
  return [...mediaIds, ...(await uploadIds(mediasUpload, options))];
};

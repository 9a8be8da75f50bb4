import { uploadMedia } from '@/Services/media/upload';
import { getCurrentUserId } from '@/Utils/currentUser';
import { showErrorMessage } from '@/Utils/flashMessage';
import type { MediaItem } from '@/Utils/mediaItem';

type Options = Omit<Parameters<typeof uploadMedia>[0], 'medias'> & { failedText?: string };

/** Uploads picked pictures and videos and gives what the service made of them, in order. The user hears of a refusal. */
export const uploadFiles = async (
  medias: readonly MediaItem[] = [],
  { failedText = 'upload failure', ...request }: Options = {},
) => {
  if (medias.length === 0) return [];
  const sender = getCurrentUserId();
  const answer = (await uploadMedia({ medias, ...request })).json();
  if (Array.isArray(answer)) return answer;
  // Who has been signed out meanwhile reads why.
  if (getCurrentUserId() === sender) showErrorMessage({ message: failedText });
  throw new Error(answer.message);
};

export const uploadIds = async (...given: Parameters<typeof uploadFiles>) =>
  (await uploadFiles(...given)).map(({ id }) => id);

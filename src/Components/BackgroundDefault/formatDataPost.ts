import type { PostBackgroundRecord } from '@/State/BackgroundDefault';
import type { DraftBackground } from '@/State/PostDraft';

/** What a post keeps of a background. */
export const formatDataPost = (item: PostBackgroundRecord = {}): DraftBackground => {
  const { url, color, colorMentionUser, colorMentionLocation } = item;
  return { url, color, colorMentionUser, colorMentionLocation };
};

import { signedIn } from '../accounts/sessions.ts';
import type { Resolvers } from '../generated.ts';
import { byTime, page } from '../list.ts';
import { needOwnMedia, showMediaList } from '../media/data.ts';
import { Refusal } from '../refusal.ts';
import { emailOf } from '../text.ts';
import { seedFeedback, type FeedbackRow } from './data.ts';

/** Somebody whose account is locked cannot sign in: an e-mail address stands for them. */
function needAddress(value: unknown) {
  const email = emailOf(value);
  if (!email.includes('@')) throw new Refusal('INVALID_EMAIL');
  return email;
}

function draft(content: string | null | undefined): Omit<FeedbackRow, 'id'> {
  if (!content?.trim()) throw new Refusal('BAD_REQUEST');
  return { content, createdAt: new Date().toISOString(), mediaIds: [] };
}

const resolvers: Resolvers = {
  Query: {
    getFeedbacks(_, { filter }, context) {
      const { id } = signedIn(context);
      const own = context.world.feedbacks.where(({ userId }) => userId === id);
      return page(byTime(own, filter?.order), filter ?? {});
    },
  },
  Mutation: {
    createFeedback(_, { feedback: { content, email, postId, mediaContentIds } }, { world, viewer }) {
      const mediaIds = mediaContentIds ?? [];
      if (!viewer) return world.feedbacks.add({ ...draft(content), email: needAddress(email) });
      for (const id of mediaIds) needOwnMedia(world, id, viewer.id);
      return world.feedbacks.add({
        ...draft(content),
        userId: viewer.id,
        postId: postId ?? undefined,
        mediaIds,
      });
    },
    postFeedbacksUnblockAccount: (_, { feedbackUnblockAccountInput: input }, { world }) =>
      world.feedbacks.add({ ...draft(input?.content), email: needAddress(input?.email) }),
  },
  FeedbackWithRelationsGraphql: {
    mediaContents: ({ mediaIds }, _, { world }) => showMediaList(world, mediaIds),
  },
};

export const feedback = { seed: seedFeedback, resolvers: [resolvers] };

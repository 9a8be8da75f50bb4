type Rated = { averagePoint?: number | null; totalReview?: number | null };

/** What everybody thinks of a place, as it is shown. Without a review there is no score, not the worst one. */
export const getScore = ({ averagePoint, totalReview }: Rated) =>
  averagePoint || totalReview ? Math.round((averagePoint ?? 0) * 10) / 10 : undefined;

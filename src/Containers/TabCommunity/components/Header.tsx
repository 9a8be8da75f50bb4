import { ComposerRow } from '@/Components/ComposerRow';
import type { PictureInput } from '@/Components/KivImage';
import { TAB_COMMUNITY } from '@/Config/community';
import { SHOW_ON_MODE } from '@/Config/posts';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';

import type { FeedType } from './ListCommunity';

type Props = {
  type: FeedType;
  avatar?: PictureInput;
  /** Starts the kind of post that the feed shows. */
  onPress: () => void;
};

const TEXTS = {
  [TAB_COMMUNITY.EXPERIENCE_SHARING]: 'post.experience.placeholder',
  [TAB_COMMUNITY.LOCATION_RATING]: 'location.review.placeholder',
  [TAB_COMMUNITY.PLAN_SHARING]: 'common.your.plan.share',
} as const;
const PICTURES = { showOnMode: SHOW_ON_MODE.COMMUNITY };

/** Invites the user to write a post of the kind that the feed shows. */
export const Header = withMemo(({ type, avatar, onPress }: Props) => (
  <ComposerRow
    avatar={avatar}
    text={t(TEXTS[type])}
    isButton={type === TAB_COMMUNITY.PLAN_SHARING}
    pictures={type === TAB_COMMUNITY.EXPERIENCE_SHARING ? PICTURES : undefined}
    onPress={onPress}
  />
));

/*
 * Connects the media screen to the store, which supplies the media of the post named in the route.
 * The params are read without a fallback, so the route has to carry them.
 */
import type { ScreenOf } from '@/Navigation/service';
import { PostSelectors } from '@/State/Post';
import type { RootState } from '@/State/reducers';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { PostDetailImage } from './PostDetailImage';

type ScreenProps = ScreenOf<'POST_DETAIL_IMAGE'>;

const mapStateToProps = (store: RootState, { route }: ScreenProps) => ({
  medias: PostSelectors.selectMediasByPostId(route.params.id)(store),
});

export type Props = ScreenProps & BoundProps<typeof mapStateToProps>;
export default connectV2(mapStateToProps)(PostDetailImage);

import { KivFlashList } from '@/Components/KivFlashList';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { PostSelectors } from '@/State/Post';

import type { KivListSupportPlayVideoProps } from './types';
import { useKivListSupportPlayVideoLogic } from './useKivListSupportPlayVideoLogic';

export type { KivListSupportPlayVideoProps } from './types';

const MOST_TILES = 7;

/** A list of posts that plays the video of the post in view. */
export const KivListSupportPlayVideo = withMemo(
  <Item extends { id: number }>(props: KivListSupportPlayVideoProps<Item>) => {
    const data = props.pages?.rows ?? props.data;
    const { autoPlayVideo, isSupportPreLoadVideo, isFocusedOutter, duplicateKey, ...rest } = props;
    const listPostWithResourceType = useAppSelector(
      PostSelectors.selectListPostWithResourceTypeMediaFirst(data),
    );
    const logic = useKivListSupportPlayVideoLogic({ ...props, data, listPostWithResourceType });
    /** A row is used again for a post that looks alike, with as many tiles: most of its parts can stay. */
    const getItemType = (_item: Item, index: number) => {
      const look = listPostWithResourceType.at(index);
      return look && `${look.resourceType} ${Math.min(look.mediaCount, MOST_TILES)}`;
    };
    const { listRef, handlers, RENDER_ITEM, viewabilityConfigCallbackPairs } = logic;
    return (
      <KivFlashList
        getItemType={getItemType}
        {...rest}
        data={data}
        ref={listRef}
        renderItem={RENDER_ITEM}
        viewabilityConfigCallbackPairs={viewabilityConfigCallbackPairs}
        onScroll={handlers.ON_SCROLL}
        onScrollBeginDrag={handlers.ON_SCROLL_BEGIN_DRAG}
        onScrollEndDrag={handlers.ON_SCROLL_END_DRAG}
        onMomentumScrollEnd={handlers.ON_MOMENTUM_SCROLL_END}
      />
    );
  },
);

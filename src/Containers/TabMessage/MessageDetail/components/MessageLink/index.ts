import { CacheActions, CacheSelectors } from '@/State/Cache';
import { connectV2, type BoundProps } from '@/Utils/connect';

import type { MessageLinkProps } from '@/Containers/TabMessage/MessageDetail/types';
import { MessageLink as MessageLinkView } from './MessageLink';

type Store = Parameters<ReturnType<typeof CacheSelectors.selectPreviewLink>>[0];

const mapStateToProps = (store: Store, { item: { message = '' } }: MessageLinkProps) => ({
  linkData: CacheSelectors.selectPreviewLink(message)(store),
  loading: CacheSelectors.selectLoadingPreviewLink(message)(store),
});
const mapDispatchToProps = { getPreviewLink: CacheActions.getPreviewLinkRequest };

export type MessageLinkViewProps = MessageLinkProps &
  BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export const MessageLink = connectV2(mapStateToProps, mapDispatchToProps)(MessageLinkView);

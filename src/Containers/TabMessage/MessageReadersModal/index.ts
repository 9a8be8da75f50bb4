/*
 * Binds the sheet of readers to the store and gives it the request for further pages.
 */
import type { ScreenOf } from '@/Navigation/service';
import { MessageActions, MessageSelectors } from '@/State/Message';
import type { RootState } from '@/State/reducers';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { MessageReadersModal } from './MessageReadersModal';

type ScreenProps = ScreenOf<'MESSAGE_READERS_MODAL'>;

/**
 * Both selectors take the same id, because the sheet compares the length of the list with the
 * total to tell whether more remain.
 */
const mapStateToProps = (store: RootState, { route: { params } }: ScreenProps) => ({
  messageReaders: MessageSelectors.selectMessageReaders(params.messageId)(store),
  messageReaderTotal: MessageSelectors.selectMessageReaderTotal(params.messageId)(store),
});
const mapDispatchToProps = { getMessageReaders: MessageActions.getMessageReadersRequest };

export type Props = ScreenProps & BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(MessageReadersModal);

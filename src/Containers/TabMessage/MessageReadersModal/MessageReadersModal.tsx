/*
 * Shows the readers of a message in a sheet. Rows and total come from the store as props, and
 * `usePages` asks for more through `getMessageReaders`.
 */
import { ButtonFollow } from '@/Components/ButtonFollow';
import { SheetScreen } from '@/Components/SheetScreen';
import { SheetPeople } from '../components/SheetPeople';
import { usePages } from '@/HOOK/usePages';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { getCurrentUserId } from '@/Utils/currentUser';

import type { Props } from '.';

/** Who has read a message. */
export const MessageReadersModal = withMemo((props: Props) => {
  const { route, messageReaders, messageReaderTotal, getMessageReaders } = props;
  const { messageId } = route.params;
  // More remain while fewer are held than the total: 20 of 35 goes on, 35 of 35 stops. Without a
  // `messageId` no first page is needed.
  const pages = usePages({
    rows: messageReaders,
    hasMore: messageReaders.length < messageReaderTotal,
    isNeeded: !!messageId,
    ask: ({ offset, callback }) => getMessageReaders({ messageId, offset, callback }),
  });
  return (
    <SheetScreen>
      <SheetPeople
        pages={pages}
        renderEnd={({ userId, isAvailable }) =>
          isAvailable && userId !== getCurrentUserId() && <ButtonFollow userId={userId} />
        }
      />
    </SheetScreen>
  );
});

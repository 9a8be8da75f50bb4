/*
 * Checks for each block status in a pair whether a group can be made and whether the other user
 * can be blocked, in that order.
 */
import { BLOCK_MESSAGE_STATUS, CONVERSATION_TYPE } from '@/Config/messages';

import { getListMenu, MENU_ROW } from './getListMenu';

const { NONE, IS_BLOCKED, TO_BLOCK } = BLOCK_MESSAGE_STATUS;

test.each([
  [NONE, true, true],
  [IS_BLOCKED, false, true],
  [TO_BLOCK, false, false],
])('with the block %s a group with the other user, or a block, can be made or not', (blockStatus, ...can) => {
  // Gives a function for whatever name is read, so the handlers need no listing.
  const handlers = new Proxy({}, { get: () => jest.fn() }) as Parameters<typeof getListMenu>[0]['handlers'];
  const rows = getListMenu({
    handlers,
    conversationType: CONVERSATION_TYPE.PAIR,
    targetIsReady: true,
    blockStatus,
  });
  // A row that cannot be used is still in the list, so its onPress is what counts.
  const canPress = (row: MENU_ROW) => !!rows.find(({ id }) => id === row)?.onPress;
  expect([MENU_ROW.RENAME_OR_CREATE_GROUP, MENU_ROW.BLOCK].map(canPress)).toEqual(can);
});

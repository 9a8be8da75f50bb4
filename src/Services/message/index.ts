/** The chat's connection to the message service. It is still to be built: nothing is sent or received. */
export const messageService = {
  initSocket: () => undefined,
  clearSocket: () => undefined,
  onReceivedMessageFromPush: (_given: {
    message: unknown;
    onlyUpdateIfExist: boolean;
    fromUserAction: boolean;
  }) => undefined,
};

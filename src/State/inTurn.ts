const turns = new Map<string, Promise<unknown>>();

/** Sends the changes of one thing after each other, so that the server ends up with the last of them. */
export const inTurn = <Answer>(key: string, send: () => Promise<Answer>): Promise<Answer> => {
  const former = turns.get(key);
  const turn = former ? former.then(send, send) : send();
  const leave = () => {
    if (turns.get(key) === turn) turns.delete(key);
  };
  turns.set(key, turn);
  turn.then(leave, leave);
  return turn;
};

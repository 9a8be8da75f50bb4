import { getCurrentUserId } from '@/Utils/currentUser';

const turns = new Map<string, Promise<unknown>>();

/** Sends the changes of one thing after each other, so that the server ends up with the last of them. */
export const inTurn = <Answer>(key: string, send: () => Promise<Answer>): Promise<Answer> => {
  const sender = getCurrentUserId();
  const sendNext = async () => {
    if (getCurrentUserId() !== sender) throw new Error('The user has signed out before it was sent');
    return send();
  };
  const former = turns.get(key);
  const turn = former ? former.then(sendNext, sendNext) : send();
  const leave = () => {
    if (turns.get(key) === turn) turns.delete(key);
  };
  turns.set(key, turn);
  turn.then(leave, leave);
  return turn;
};

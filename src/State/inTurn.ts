import { getCurrentUserId, noteActor } from '@/Utils/currentUser';

const turns = new Map<string, Promise<unknown>>();

/** Sends the changes of one thing after each other, so that the server ends up with the last of them. */
export const inTurn = <Answer>(thing: string, send: () => Promise<Answer>): Promise<Answer> => {
  // Nobody waits for what the former user of the phone has sent.
  const key = `${getCurrentUserId()} ${thing}`;
  const checkActor = noteActor();
  const sendNext = async () => {
    checkActor();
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

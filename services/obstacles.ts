import { setTimeout as wait } from 'node:timers/promises';
import { Dropped, Refusal } from './refusal.ts';

export type Obstacle = {
  /** Refuses with this code. */
  refuse?: string;
  status?: number;
  /** Milliseconds to wait, before anything else happens. */
  delay?: number;
  /** Cuts the connection. */
  drop?: boolean;
  /** What comes in place of the real answer. */
  answer?: unknown;
  /** How many requests it meets; 1 unless given. */
  times?: number;
};

/** What tests and developers put in the way of requests. */
export class Obstacles {
  #waiting = new Map<string, Obstacle & { times: number }>();

  /**
   * The name is a GraphQL root field, an operation name, a method and path such as "POST /auth/login", or
   * what a socket sends: "SOCKET addMessage", "SOCKET connect" when it opens, and "SOCKET listen" when the service
   * begins to hear it. "ANSWER getPost" meets what that field has found, on its way back: late, it tells how things
   * were before.
   */
  put(name: string, obstacle: Obstacle) {
    this.#waiting.set(name, { ...obstacle, times: obstacle.times ?? 1 });
  }

  /** Whether a request has yet to meet what was put in its way. */
  isWaiting(name: string) {
    return this.#waiting.has(name);
  }

  /** Gives the obstacle when it holds an answer; the caller sends that one. */
  async meet(...names: (string | undefined)[]) {
    const name = names.find((each) => each && this.#waiting.has(each));
    const obstacle = name && this.#waiting.get(name);
    if (!obstacle) return;
    obstacle.times -= 1;
    if (obstacle.times <= 0) this.#waiting.delete(name);

    if (obstacle.delay) await wait(obstacle.delay);
    if (obstacle.drop) throw new Dropped();
    if (obstacle.refuse) throw new Refusal(obstacle.refuse, { status: obstacle.status });
    return 'answer' in obstacle ? obstacle : undefined;
  }
}

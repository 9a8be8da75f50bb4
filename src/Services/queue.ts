import { lifecycle } from '@/Device/lifecycle';

type Job = () => Promise<unknown>;

/** More jobs of one burst may follow within this time, in milliseconds. */
const START_DELAY = 700;

class QueueService {
  jobs: Job[] = [];
  loading = false;
  runNextJobTimer: ReturnType<typeof setTimeout> | undefined;

  addJob(job: Job) {
    this.jobs.push(job);
    clearTimeout(this.runNextJobTimer);
    this.runNextJobTimer = setTimeout(() => void this.runNextJob(), START_DELAY);
  }

  /** Drops what waits: the next user must not send it. */
  clear() {
    clearTimeout(this.runNextJobTimer);
    this.jobs = [];
  }

  /** Runs all waiting jobs, oldest first, each to its end before the next one starts. */
  async runNextJob() {
    if (this.loading) return;
    this.loading = true;
    for (let job = this.jobs.shift(); job; job = this.jobs.shift()) {
      try {
        await job();
      } catch {
        // A job reports its own outcome; the ones behind it go on.
      }
    }
    this.loading = false;
  }
}

/** Sends chat messages in the order in which they were written. */
export const queueService = new QueueService();

// Android stops all timers of an app that is left: what was written just before would wait for the user's return.
lifecycle.onState((state) => {
  if (state !== 'active') void queueService.runNextJob();
});

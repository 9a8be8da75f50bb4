type Work = () => void;

/** Runs one piece of work in each `pause`; of those that come meanwhile only the last one, at its end. */
export const createThrottle = (pause: number) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let waiting: Work | undefined;

  const cancel = () => {
    clearTimeout(timer);
    timer = waiting = undefined;
  };
  /** Runs at once what still waits. */
  const flush = () => {
    const work = waiting;
    cancel();
    work?.();
  };
  const run = (work: Work) => {
    if (timer) {
      waiting = work;
      return;
    }
    work();
    timer = setTimeout(() => {
      const last = waiting;
      cancel();
      if (last) run(last);
    }, pause);
  };
  return { run, flush, cancel };
};

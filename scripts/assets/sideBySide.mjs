/** Runs the jobs, a few at a time, so that memory stays bounded. */
export async function sideBySide(jobs, atOnce = 8) {
  const waiting = jobs[Symbol.iterator]();
  const worker = async () => {
    for (const job of waiting) await job();
  };
  await Promise.all(Array.from({ length: atOnce }, worker));
}

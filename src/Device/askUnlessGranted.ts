type Answer = { granted: boolean };

/**
 * Android covers the app for a moment whenever it is to ask for a permission, also for one that it has given: all
 * that is read anew when the user comes back would be read once more.
 */
export async function askUnlessGranted<Given extends Answer>(
  read: () => Promise<Given>,
  ask: () => Promise<Given>,
): Promise<Given> {
  const known = await read();
  return known.granted ? known : ask();
}

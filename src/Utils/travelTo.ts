/** For tests: the clocks of this file go on in another time zone, such as "Europe/Paris". */
export const travelTo = (zone: string) =>
  (globalThis as unknown as { setTimeZone: (zone: string) => void }).setTimeZone(zone);

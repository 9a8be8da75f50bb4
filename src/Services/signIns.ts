let underway = 0;

/** A log-out of this device would end the session that is being opened. */
export const signIns = {
  /** Call it when a sign-in reads the device's push token. */
  begin: () => void (underway += 1),
  end: () => void (underway -= 1),
  isUnderway: () => underway > 0,
};

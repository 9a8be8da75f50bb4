/** Build lists and records with optional entries: `[first, ...insertIf(isOwner, second)]`. */

export const insertIf = <T>(condition: unknown, ...items: T[]): T[] => (condition ? items : []);

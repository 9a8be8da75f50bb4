/** What is seen where there is no map. */
export const SEA = { light: '#cfe3ee', dark: '#112233' };

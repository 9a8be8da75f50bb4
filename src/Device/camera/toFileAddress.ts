/** Phones give the address of a file already. */
export const toFileAddress = async (uri: string) => uri;

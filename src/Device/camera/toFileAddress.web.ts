/** Browsers give the whole picture as a data address: too long to be passed around and stored. */
export async function toFileAddress(uri: string) {
  const picture = await (await fetch(uri)).blob();
  return URL.createObjectURL(picture);
}

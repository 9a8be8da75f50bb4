/*
 * Runs taps through the selection rules with the photo library, the warning banner and the
 * translations faked, so the results depend on the rules alone. `tap` allows several items and
 * boils each result down to short values, which the two tables compare for accepted and refused
 * taps. The last test calls the function directly, since a single selection takes another path.
 */
import { handleSelectPhoto } from './mediaSelection';

jest.mock('@/Device/library', () => ({
  library: { getAsset: async (id: string) => ({ uri: `ph://${id}`, localUri: `file:///${id}.mov#notes` }) },
}));
const mockWarn = jest.fn();
// Jest lifts mocks above the imports, where `mockWarn` has no value yet. The arrow function reads
// it only when a warning is shown.
jest.mock('./flashMessage', () => ({ showWarningMessage: (request: unknown) => mockWarn(request) }));
jest.mock('@/Locales', () => ({ t: (key: string) => key }));

const picture = (name: string) => ({ id: name, uri: `file:///${name}`, resourceType: 'IMAGE' });
const video = (name: string, playableDuration = 10) => ({
  id: name,
  uri: `ph://${name}`,
  resourceType: 'VIDEO',
  playableDuration,
});
/**
 * `map` also passes the place, which `picture` ignores; `video` would take it for the duration.
 */
const [a, b, c] = ['a', 'b', 'c'].map(picture);

/**
 * "a0 b1" stands for a at index 0 and b at index 1. An undefined `selected` means the selection
 * was left alone, an empty one that it was emptied.
 */
const tap = async (request: Omit<Parameters<typeof handleSelectPhoto>[0], 'isMultiImageSelect'>) => {
  const result = await handleSelectPhoto({ isMultiImageSelect: true, ...request });
  return (
    result && {
      selected: result.newImagesSelected?.map(({ id, index }) => `${id}${index ?? ''}`).join(' '),
      shown: result.newImageEditting?.id,
      place: result.newIndex,
      warning: result.warning,
    }
  );
};

beforeEach(() => mockWarn.mockClear());

test.each([
  ['a new one is added', { imageSelected: a }, { selected: 'a0', shown: 'a', place: 0 }],
  [
    'the next one follows',
    { mediasSelected: [a], imageEditing: a, imageSelected: b },
    { selected: 'a0 b1', shown: 'b', place: 1 },
  ],
  [
    'another selected one is only shown',
    { mediasSelected: [a, b], imageEditing: b, imageSelected: a },
    { selected: undefined, shown: 'a', place: 0 },
  ],
  [
    'the shown one leaves',
    { mediasSelected: [a, b, c], imageEditing: a, imageSelected: a },
    { selected: 'b0 c1', shown: 'c', place: 1 },
  ],
  [
    'the last one leaves',
    { mediasSelected: [a], imageEditing: a, imageSelected: a },
    { selected: '', shown: undefined, place: -1 },
  ],
])('%s', async (_, request, result) => {
  expect(await tap(request)).toEqual({ ...result, warning: undefined });
  expect(mockWarn).not.toHaveBeenCalled();
});

test.each([
  [{ mediasSelected: [video('v')], imageSelected: video('w') }, 'post.create.video.limit.one'],
  [{ mediasSelected: [a, b], imageSelected: c, limit: 2 }, 'post.create.media.limit'],
  [{ mediasSelected: [a, b], imageSelected: c, limit: 1, warningMessage: 'Full' }, 'Full'],
])('what is too much is refused: %j', async (request, message) => {
  // The item shown before stays in front when a tap is refused. The last row has more selected
  // than its limit allows, which must be refused just like an exact hit.
  expect(await tap({ ...request, imageEditing: a })).toMatchObject({ shown: 'a', warning: true });
  expect(mockWarn).toHaveBeenCalledWith({ message });
});

test('a single selection replaces the former one and knows where its video lies', async () => {
  const single = { isMultiImageSelect: false, mediasSelected: [a] };
  const result = await handleSelectPhoto({ ...single, imageSelected: video('v') });
  expect(result?.newImagesSelected).toEqual([{ ...video('v'), videoUri: 'file:///v.mov' }]);

  // A refused single selection keeps the old items but still shows the tapped video.
  const refused = await handleSelectPhoto({ ...single, imageSelected: video('long', 601) });
  expect(refused).toMatchObject({ newImagesSelected: [a], newImageEditting: { id: 'long' }, warning: true });
});

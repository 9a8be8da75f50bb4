/*
 * Pins down how server posts become the app's records and what cards draw from them. Most cases
 * are table rows of a name, the fields given and the result expected, run through the small
 * helpers format and counts. The rest covers media, reaction counts and the search for the next
 * video, which take plain values instead of a whole post.
 */
import {
  formatMedia,
  formatMediaUpload,
  formatPostById,
  formatPostProfile,
  formatReactions,
  getNewEmoticonStatistics,
  getNextVideoPostIndex,
} from '.';
import { serverPost } from './testPost';

const format = (fields: object) => formatPostById(serverPost(1, fields));
/**
 * Turns { LIKE: 3 } into [{ emoticonType: 'LIKE', count: 3 }]. Rows keep the order of the keys,
 * and toEqual compares that order too, so the order in the tables below matters.
 */
const counts = (table: object) =>
  Object.entries(table).map(([emoticonType, count]) => ({ emoticonType, count })) as never;

// Each row lists only the fields it is about, since toMatchObject ignores other keys of the
// record. In the place row both whereId and foodId are set: WHERE wins, foodId is still kept, and
// the blank ward adds nothing to the address.
test.each([
  ['a text loses the space around it', { rawContent: '  Hello \n' }, { content: 'Hello' }],
  [
    'the first kind of place counts, and brings its name and address',
    {
      whereId: 3,
      foodId: 4,
      where: { id: 3, name: 'Cổng Trời', location: { ward: ' ', country: 'Viet Nam' } },
    },
    { location: { locationType: 'WHERE', id: 3, foodId: 4, name: 'Cổng Trời', address: 'Viet Nam' } },
  ],
  [
    'a reviewed store is no place of a kind',
    { storeId: 7, point: 80 },
    { location: { locationType: 'WHERE', storeId: 7, name: undefined, point: 80, address: '' } },
  ],
  [
    'a writer without a readable label',
    { creator: { id: 2, label: 'rubbish', avatar: { urlTiny: 'tiny' } } },
    { creator: { id: 2, label: {}, avatar: 'tiny', postAccessType: 'PUBLIC' } },
  ],
  [
    'a tagged user, and one who has left',
    {
      tagPost: [
        { user: null },
        { user: { id: 5, avatar: { urlOptimize: 'a' }, followings: [{ followStatus: 'ACCEPTED' }] } },
      ],
    },
    { tagPost: { user: [{ id: 5, avatar: 'a', followStatus: 'ACCEPTED', isSelected: true, label: {} }] } },
  ],
  [
    'a shared post, which shares none itself',
    { sourcePost: serverPost(2, { sourcePost: serverPost(3), likes: [{ emoticonType: 'WOW' }] }) },
    { sourcePost: { id: 2, sourcePost: undefined, content: 'Post 2' } },
  ],
  [
    'no plan, no background',
    {},
    { plan: undefined, planData: undefined, backgroundPost: { url: undefined } },
  ],
])('%s', (_, given, expected) => {
  expect(format(given)).toMatchObject(expected);
});

test('media of the server and picked ones share a form and are told apart for the upload', () => {
  const [photo, video] = formatMedia([
    { id: 17, resourceType: 'IMAGE', metadata: '{"width":1080,"height":1350}' },
    { id: 18, resourceType: 'VIDEO', metadata: null },
  ]);
  expect(photo).toMatchObject({
    id: '17',
    uri: '',
    filename: '',
    mediaType: 'photo',
    width: 1080,
    height: 1350,
  });
  // Metadata that is null must still give numbers for the size and an empty object for the data.
  expect(video).toMatchObject({ mediaType: 'video', width: 0, height: 0, data: {} });
  const picked = { uri: 'file:///a.jpg' };
  // Ids became strings in the shared form and have to come back as numbers. The picked file sits
  // between the two server items to show that the split doesn't depend on position.
  expect(formatMediaUpload([photo!, picked, video!])).toEqual({ mediasUpload: [picked], mediaIds: [17, 18] });
});

// WOW leads with 5. LIKE and LOVE tie at 3 and the earlier one takes the second place, so LOVE is
// left out. A count of 0 is not shown, even when it is the only one.
test.each([
  [
    { LIKE: 3, LOVE: 3, WOW: 5, HAHA: 0 },
    { WOW: 5, LIKE: 3 },
  ],
  [{ LIKE: 0 }, {}],
])('of the reactions %j a card shows %j', (given, shown) => {
  expect(formatReactions(counts(given))).toEqual(counts(shown));
});

// Moving from LOVE to LIKE takes LOVE from 1 to 0, which removes its row, and raises LIKE from 2
// to 3. In the last row CRY has no count to lower, so only ANGRY is added.
test.each([
  [{ LIKE: 2, LOVE: 1 }, 'LOVE', 'LIKE', { LIKE: 3 }],
  [{ LIKE: 2 }, undefined, 'WOW', { LIKE: 2, WOW: 1 }],
  [{ LIKE: 2 }, 'LIKE', undefined, { LIKE: 1 }],
  [{ LIKE: 2 }, 'CRY', 'ANGRY', { LIKE: 2, ANGRY: 1 }],
] as const)(
  '%j, changed from %s to %s, gives %j',
  (given, previousEmoticonType, nextEmoticonType, expected) => {
    // The list and its rows are frozen, so a change made in place would throw instead of passing
    // unnoticed.
    const emoticonStatistics = Object.freeze((counts(given) as object[]).map(Object.freeze)) as never;
    const change = { emoticonStatistics, previousEmoticonType, nextEmoticonType };
    expect(getNewEmoticonStatistics(change)).toEqual(counts(expected));
  },
);

const background = { url: 'sky', color: '#FFF' };
const photo = { id: 1, resourceType: 'IMAGE', urlBackground: 'big', urlBlur: 'blur' };
const plan = { id: 9, accessType: 'PRIVATE', tasks: [] };
test.each([
  ['a photo', { mediaContents: [photo] }, { picture: 'big', pictureBlur: 'blur', content: '' }],
  [
    'a text on its background',
    { backgroundPost: background },
    { picture: 'sky', pictureBlur: 'sky', colorText: '#FFF', content: 'Post 1' },
  ],
  [
    'what a share shows',
    { postType: 'SHARED', sourcePost: serverPost(2, { mediaContents: [photo] }) },
    { picture: 'big', type: 'IMAGE' },
  ],
  ['nothing of a shared post that is gone', { postType: 'SHARED' }, { picture: '', content: undefined }],
  [
    'nothing of a private plan',
    { postType: 'SHARE_PLAN', plan },
    { picture: '', pictureBlur: '', content: '' },
  ],
])('a small card draws %s', (_, given, expected) => {
  // The card is made from the app's record, not from the server post, so each row passes through
  // both formatters.
  expect(formatPostProfile(format(given)).displayPicture).toMatchObject(expected);
});

// Videos sit at 1 and 3. The search begins after the given index, so 1 leads to 3, and 3 finds
// nothing. The default is returned only when there is no index to start from, not when the videos
// run out.
test.each([
  [1, 3],
  [3, undefined],
  [undefined, 'default'],
])('after post %s the next video is %s', (indexFrom, next) => {
  const posts = ['IMAGE', 'VIDEO', 'IMAGE', 'VIDEO'].map((resourceType) => ({ resourceType }));
  expect(getNextVideoPostIndex({ indexFrom, returnDefaultIndex: 'default', posts })).toBe(next);
});

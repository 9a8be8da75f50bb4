/*
 * Builds a catalogue of app screens, grouped by area, for callers that open them one after another
 * or pick out a single one. `listScreens` first finds fitting rows in the given world, then writes
 * their ids and values into the route parameters, so an entry fits the world it was built from.
 * Most rows pass through `must`, which stops the build with an error instead of letting an
 * undefined id into the parameters. Nothing here opens a page: a `then` step runs only when a
 * caller invokes it, with a page that already shows the entry's route and with the texts of the
 * language in use.
 */
import type { Page } from '@playwright/test';

import { PEOPLE } from '../services/accounts/samples';
import { placeIds } from '../services/places/data';
import type { World } from '../services/world';
import type { en } from '../src/Locales/en';
import type { RouteName } from '../src/Navigation/service/routeNames';
import { getCenter, hold } from './finger';

/** The texts of the chosen language. */
type Texts = (key: keyof typeof en) => string;

/**
 * One picture to take: only the route is required, and each absent field has a default that the
 * caller must apply. `as` has three cases, so null and undefined must be kept apart: `as ?? main`
 * would sign the main account in for the guest entries. A route with several entries, such as HOME
 * with its plain, `guest` and `failed` ones, needs a different `variant` for each.
 */
export type Screen = {
  /**
   * Typed by the app's own route names, so a misspelt or removed route fails the type check here.
   */
  route: RouteName;
  /**
   * Any object is accepted, so the type check does not compare these keys with what the route
   * reads. When a route renames a parameter, its entries have to be changed by hand.
   */
  params?: object;
  /** Tells apart several pictures of one route. */
  variant?: string;
  /** The tab that knows the route, from 0; the home tab unless given. */
  tab?: number;
  /** Who looks; nobody signed in with null, the main sample account unless given. */
  as?: number | null;
  /** All requests of the screen are refused. */
  failed?: boolean;
  /** Presses that lead on from the opened screen. */
  then?: (page: Page, t: Texts) => Promise<unknown>;
};

/**
 * Positions count from 0. Home would be 0 and is left out, because an entry without `tab` already
 * means the home tab.
 */
const TAB = { community: 1, contribute: 2, message: 3, profile: 4 };
/**
 * These are account ids, compared below with fields such as `creatorId` and `userId`. Rows are
 * mostly picked as belonging to `main`, since that is who looks when an entry gives no `as`;
 * `newcomer` looks at the `empty` variants.
 */
const { main, partner, newcomer } = PEOPLE;
/**
 * Serves as the centre of `region` and as the point for the two LOCATION_AROUND lists. It is a
 * fixed pair and not read from the province row, so choosing another province in `listScreens`
 * means changing it here too.
 */
const daNang = { latitude: 16.05, longitude: 108.2 };

/**
 * Narrows a lookup result from `Row | undefined` to `Row`. Only undefined is refused; null, 0 or
 * an empty text would pass through unchanged.
 */
const must = <Row>(row: Row | undefined): Row => {
  // The lookups run before the list is returned, so a single missing row leaves the caller with no
  // list at all, even one that wants an entry from an unrelated area.
  if (row === undefined) throw new Error('The sample data lacks what this screen shows.');
  return row;
};

/**
 * Works out the centre of the target first and then hands `hold` a callback that waits 900 ms. The
 * point is not worked out again afterwards, so the target has to be on the page and at rest when
 * this is called.
 */
const holdLong = async (page: Page, target: ReturnType<Page['getByText']>) =>
  hold(page, await getCenter(target), () => page.waitForTimeout(900));

/** Every screen with the sample data that fills it, by area. */
export const listScreens = (world: World): Record<string, Screen[]> => {
  // The name is compared exactly, diacritics included. The top list, the place and the goods below
  // are all taken from this province, so its sample data must cover each of them.
  const province = must(world.regions.find(({ name }) => name === 'Đà Nẵng'));
  const adId = province.id;
  // Shared by the plain and the `failed` HOME_MAP_REGION entries, so that the two differ only in
  // the refused requests. The scrolling measurement reads the same parameters from the first of
  // them.
  const region = {
    adId,
    provinceName: province.name,
    initRegion: { ...daNang, latitudeDelta: 0.5, longitudeDelta: 0.5 },
  };
  // The first WHERE list of the province. Its `placeIds` also feed the shared map, the experience
  // map and the plan map, where each id is looked up in `places.WHERE`, so the list must hold ids
  // of that kind only.
  const best = must(world.topLists.find(({ regionId, kind }) => regionId === adId && kind === 'WHERE'));
  // An empty top list is caught here as well: `placeIds[0]` is then undefined, the lookup finds
  // nothing and `must` throws.
  const place = must(world.places.WHERE.get(best.placeIds[0]));
  // More than one id means at least two, so the detail screen has several foods to list under the
  // dish.
  const dish = must(world.dishes.find(({ foodIds }) => foodIds.length > 1));
  // Both conditions must hold for one row: goods of another province, or goods not yet accepted,
  // are passed over even if they come first.
  const goods = must(
    world.goods.find(({ regionId, verifyStatus }) => regionId === adId && verifyStatus === 'ACCEPTED'),
  );

  // Finds the first public, unblocked post of a type that also passes `more`. The extra test may
  // return anything, because `!!` reduces its result to true or false; without it every such post
  // passes. Equal calls find the same row while the world is unchanged, which is why
  // `postOf('SHARED')` can be called again further down and still match `shared`.
  const postOf = (
    postType: string,
    more: (post: ReturnType<typeof world.posts.need>) => unknown = () => true,
  ) =>
    must(
      world.posts.find(
        (post) =>
          post.postType === postType && post.accessType === 'PUBLIC' && !post.blockedAt && !!more(post),
      ),
    );
  // More than 3 pictures means at least four. The `pictures` variant taps the second one and
  // MEDIA_VIEWER starts at index 1, so one picture would not do. The counts given to
  // POST_REACTION_STATISTIC are written out there and are not taken from this post's reactions.
  const photos = postOf('EXPERIENCE', ({ mediaIds, reactions }) => mediaIds.length > 3 && reactions.size > 2);
  // At least three tagged people, so that TAG_USER_STATISTIC has a real list to show.
  const tagging = postOf('EXPERIENCE', ({ taggedUserIds }) => taggedUserIds.length > 2);
  // This is the original post, reached through the `sourceId` of a post that shares it.
  // SHARE_STATISTIC therefore opens for a post with at least one share; the `shared` variant of
  // POST_DETAIL shows the sharing post instead.
  const shared = must(world.posts.get(postOf('SHARED').sourceId));
  // Has to belong to `main`, because the edit and access-type screens are opened as its author.
  // Its `createdAt` also supplies the `startTime` of PROFILE_POST_TIME_DETAIL, where the leading
  // year and month are swapped into month/year and the rest is cut off.
  const own = postOf('EXPERIENCE', ({ creatorId }) => creatorId === main);
  const review = postOf('REVIEW', ({ creatorId }) => creatorId === main);
  // The media screens receive whole objects in their parameters and not the id of a post, so these
  // are put together here. The order of `mediaIds` is kept: index 1 is the second picture of the
  // post.
  const medias = photos.mediaIds.map((id) => {
    const { file, width, height } = world.media.need(id);
    // The address is read while the list is being built, so it must be final by then; a later
    // change would not reach these urls.
    const url = `${world.address}/media-store/${file}`;
    // One url fills three keys, so a screen loads the same file whichever of them it reads. The
    // size is given twice, at the top and in `metadata`, and both come from the same row so that
    // they cannot disagree.
    return {
      id,
      uri: url,
      url,
      urlOptimize: url,
      type: 'IMAGE',
      resourceType: 'IMAGE',
      width,
      height,
      metadata: { width, height },
    };
  });

  // More than 5 tasks means at least six, enough for a long detail screen. Both PLAN_DETAIL, which
  // also passes `main` as the owner, and the `edit` variant of CREATE_PLAN open this plan.
  const plan = must(world.plans.find(({ userId, tasks }) => userId === main && tasks.length > 5));
  // Somebody else's finished, public plan. PLAN_DETAIL_POST passes `partner` beside the plan's id,
  // so the owner demanded here and the `userId` written there must change together.
  const suggestion = must(
    world.plans.find(
      ({ userId, accessType, status }) =>
        userId === partner && accessType === 'PUBLIC' && status === 'COMPLETED',
    ),
  );
  // Created by the account that looks at it, since the same voucher is opened for reading and in
  // the `edit` variant of CREATE_VOUCHER.
  const voucher = must(
    world.vouchers.find(({ creatorId, verifyStatus }) => creatorId === main && verifyStatus === 'ACCEPTED'),
  );
  const personal = must(world.personalPlaces.find(({ userId }) => userId === main));

  // The code is put together from the ids, with `main` first; the reverse order would be a
  // different string. It is not looked up here, but `reacted` below fails if no message carries
  // it.
  const pair = { conversationCode: `pair-${main}-${partner}` };
  // `main` must be the admin, as the member and new-admin screens are opened for this group. With
  // more than two members, there are at least two others to choose from.
  const group = must(
    world.conversations.find(({ adminId, memberIds }) => adminId === main && memberIds.length > 2),
  );
  const inGroup = { conversationCode: group.code };
  // A Map gives its values in the order they were added, and messages are kept oldest first, so
  // `findLast` finds the latest match. The spread is needed because an iterator has no `findLast`.
  // At least two readers are required for the readers' list.
  const read = must(
    [...world.messages.values()].findLast(({ userId, readerIds }) => userId === main && readerIds.length > 1),
  );
  // `reactions.size` serves as the condition, so a message with 0 reactions is skipped. The search
  // stays within the pair conversation because MESSAGE_FORWARD spreads `pair` into the message it
  // passes on, and that code must be the message's own.
  const reacted = must(
    [...world.messages.values()].findLast(
      (message) => message.conversationCode === pair.conversationCode && message.reactions.size,
    ),
  );

  // Entries refer to the rows chosen above wherever they can; `find(() => true)` simply takes the
  // first store or festival. Some values are fixed and rest on the samples: the `gone` variants
  // need a world without a place 99999 and a post 999999, and `group-reunion` and the `system-`
  // code must name existing conversations. A `failed` entry repeats the parameters of its plain
  // one, so that only the refused requests make the difference.
  return {
    signIn: [
      { route: 'ON_BOARDING', as: null },
      {
        route: 'ON_BOARDING',
        variant: 'second',
        as: null,
        // Finds the page of the introduction by its translated title, so the step works in either
        // language. No swipe is made, and nothing moves if the page is already in view.
        then: (page, t) =>
          page.getByRole('group', { name: t('onboarding.title.02') }).scrollIntoViewIfNeeded(),
      },
      {
        route: 'ON_BOARDING',
        variant: 'third',
        as: null,
        // Goes straight to the third page without a stop at the second. This needs the group to be
        // in the document already, or the call waits for it until it times out.
        then: (page, t) =>
          page.getByRole('group', { name: t('onboarding.title.03') }).scrollIntoViewIfNeeded(),
      },
      { route: 'AUTHENTICATION', variant: 'welcome', as: null },
      ...(['LOGIN', 'SIGN_UP', 'FORGOT_PASSWORD', 'SIGN_UP_SUCCESS'] as const).map((screen) => ({
        route: 'AUTHENTICATION' as const,
        variant: screen,
        as: null,
        params: { screen },
      })),
      ...(['INPUT_CODE', 'VERIFY_CODE', 'VERIFY_SOCIAL_ACCOUNT'] as const).map((screen) => ({
        route: 'AUTHENTICATION' as const,
        variant: screen,
        as: null,
        params: { screen, params: { email: 'linh@tavuro.test' } },
      })),
      { route: 'CREATE_PASSWORD', tab: TAB.profile },
      { route: 'CHANGE_PASSWORD', tab: TAB.profile },
      { route: 'POLICY' },
    ],
    home: [
      { route: 'HOME' },
      { route: 'HOME', variant: 'guest', as: null },
      { route: 'HOME', variant: 'failed', failed: true },
      { route: 'HOME_SEARCH' },
      { route: 'HOME_MAP_COUNTRY' },
      { route: 'HOME_MAP_REGION', params: region },
      { route: 'HOME_MAP_REGION', variant: 'failed', failed: true, params: region },
      { route: 'HOME_MAP_TOP_MORE', params: { adId, type: 'WHERE', pageTitle: 'home.map.top.where' } },
      {
        route: 'HOME_MAP_TOP_DETAIL',
        params: { adId, type: 'WHERE', pageTitle: 'home.map.top.where', topId: best.id, topTitle: best.name },
      },
      { route: 'HOME_MAP_LIST_MORE', params: { adId, type: 1, pageTitle: 'home.rental.services' } },
      {
        route: 'HOME_MAP_LIST_MORE',
        variant: 'failed',
        failed: true,
        params: { adId, type: 1, pageTitle: 'home.rental.services' },
      },
      { route: 'HOME_MAP_TRANSPORT_LIST', params: { adId } },
      { route: 'HOME_MAP_SPA_LIST_MORE', params: { adId } },
      { route: 'HOME_MAP_GOODS_LIST_MORE', params: { adId } },
      { route: 'HOME_MAP_WEATHER', params: { adId } },
      { route: 'LOCATION_FILTER' },
      { route: 'LOCATION_AROUND_LIST', params: { coordinates: daNang } },
      { route: 'LOCATION_AROUND_BY_TYPE_LIST', params: { coordinates: daNang, locationType: 'FOOD' } },
      { route: 'LOCATION_FAMOUS_LIST' },
      { route: 'LOCATION_FAVORITE_LIST' },
      { route: 'DISH_MUST_TRY_LIST' },
      { route: 'PLACE_MUST_STAY_LIST' },
      { route: 'DISH_DETAIL', params: { id: dish.id } },
      {
        route: 'REGION_SUGGESTION_DETAIL',
        variant: 'shop',
        params: { adId, type: 1, id: must(world.stores.find(() => true)).id },
      },
      {
        route: 'REGION_SUGGESTION_DETAIL',
        variant: 'event',
        params: { adId, type: 2, id: must(world.festivals.find(() => true)).id },
      },
    ],
    map: [
      { route: 'MY_MAP' },
      { route: 'MY_MAP', variant: 'empty', as: newcomer },
      { route: 'CREATE_PERSONAL_LOCATION' },
      { route: 'PERSONAL_LOCATION_MAP' },
      { route: 'PERSONAL_LOCATION_MAP', variant: 'empty', as: newcomer },
      { route: 'PERSONAL_LOCATION_DETAIL', params: { personalLocationId: personal.id } },
      { route: 'MAP_EXPERIENCE', params: { where: best.placeIds } },
      {
        route: 'MAP_SHARE',
        params: {
          userId: partner,
          dataApi: { where: best.placeIds },
          dataMap: {
            all: best.placeIds.map((id) => ({
              whereId: id,
              locationType: 'WHERE',
              ...world.places.WHERE.need(id).location,
            })),
            countAll: best.placeIds.length,
            countWhere: best.placeIds.length,
            countDrink: 0,
            countFood: 0,
            countStay: 0,
            countSpa: 0,
            countCountry: 1,
          },
        },
      },
      { route: 'SELECT_LOCATION_ON_MAP' },
    ],
    voucher: [
      { route: 'VOUCHER' },
      { route: 'VOUCHER', variant: 'failed', failed: true },
      { route: 'VOUCHER_DETAIL', params: { voucherId: voucher.id } },
      { route: 'CREATE_VOUCHER' },
      { route: 'CREATE_VOUCHER', variant: 'edit', params: { voucherId: voucher.id } },
      { route: 'MY_VOUCHER' },
      { route: 'MY_VOUCHER', variant: 'empty', as: newcomer },
      { route: 'CHOOSE_COUNTRY' },
      { route: 'CHOOSE_AREA' },
      { route: 'CHOOSE_TAVURO_LOCATION' },
    ],
    place: [
      { route: 'LOCATION_DETAIL', params: { data: placeIds(place) } },
      { route: 'LOCATION_DETAIL', variant: 'guest', as: null, params: { data: placeIds(place) } },
      { route: 'LOCATION_DETAIL', variant: 'failed', failed: true, params: { data: placeIds(place) } },
      { route: 'LOCATION_DETAIL', variant: 'gone', params: { data: { whereId: 99999 } } },
      { route: 'GOODS_DETAIL', params: { id: goods.id } },
      { route: 'CREATE_LOCATION' },
      { route: 'CREATE_LOCATION', variant: 'edit', params: { location: placeIds(place) } },
      { route: 'CONTRIBUTE_CREATE_GOODS' },
      {
        route: 'CONTRIBUTE_CREATE_GOODS',
        variant: 'choices',
        // The form may hold several comboboxes, and a Playwright action refuses a locator that
        // matches more than one element, hence `first`. `tap` needs a browser context with touch
        // switched on.
        then: (page) => page.getByRole('combobox').first().tap(),
      },
      { route: 'CREATE_LOCATION_REVIEW', params: { data: { ...placeIds(place), name: place.name } } },
      { route: 'CHOOSE_LOCATION' },
    ],
    contribute: [
      { route: 'CONTRIBUTE', tab: TAB.contribute },
      { route: 'CONTRIBUTE', variant: 'guest', as: null, tab: TAB.contribute },
      { route: 'CONTRIBUTE', variant: 'empty', as: newcomer, tab: TAB.contribute },
      {
        route: 'CONTRIBUTE_BY_TYPE',
        tab: TAB.contribute,
        params: { label: 'location.type.tourist.destination', type: 'WHERE' },
      },
      {
        route: 'CONTRIBUTE_BY_TYPE',
        variant: 'empty',
        as: newcomer,
        tab: TAB.contribute,
        params: { label: 'location.type.tourist.destination', type: 'WHERE' },
      },
    ],
    plan: [
      { route: 'LIST_PLAN', params: { userId: main } },
      { route: 'LIST_PLAN', variant: 'empty', as: newcomer, params: { userId: newcomer } },
      { route: 'LIST_PLAN', variant: 'failed', failed: true, params: { userId: main } },
      { route: 'PLAN_DETAIL', params: { planId: plan.id, userId: main } },
      { route: 'PLAN_SUGGESTION_DETAIL', params: { planId: suggestion.id } },
      { route: 'PLAN_DETAIL_POST', params: { planId: suggestion.id, userId: partner } },
      {
        route: 'PLAN_MAP',
        params: {
          tasks: [
            {
              listTask: best.placeIds.map((id) => ({
                whereId: id,
                locationType: 'WHERE',
                name: world.places.WHERE.need(id).name,
                ...world.places.WHERE.need(id).location,
              })),
            },
          ],
        },
      },
      { route: 'CREATE_PLAN' },
      { route: 'CREATE_PLAN', variant: 'edit', params: { planId: plan.id } },
      { route: 'CHOOSE_LOCATION_FOR_PLAN' },
    ],
    post: [
      { route: 'COMMUNITY', tab: TAB.community },
      { route: 'COMMUNITY', variant: 'guest', as: null, tab: TAB.community },
      { route: 'COMMUNITY', variant: 'failed', failed: true, tab: TAB.community },
      { route: 'SEARCH_COMMUNITY' },
      {
        route: 'SEARCH_COMMUNITY',
        variant: 'found',
        params: { textSearch: 'biển' },
        // The pattern takes the label in either language. Both ends are anchored, so a tab whose
        // longer name merely contains "Post" is not pressed.
        then: (page) => page.getByRole('tab', { name: /^(Post|Bài viết)$/ }).tap(),
      },
      { route: 'POST_DETAIL', params: { id: photos.id } },
      { route: 'POST_DETAIL', variant: 'plan', params: { id: postOf('SHARE_PLAN').id } },
      { route: 'POST_DETAIL', variant: 'map', params: { id: postOf('MY_MAP').id } },
      { route: 'POST_DETAIL', variant: 'review', params: { id: review.id } },
      { route: 'POST_DETAIL', variant: 'shared', params: { id: postOf('SHARED').id } },
      { route: 'POST_DETAIL', variant: 'guest', as: null, params: { id: photos.id } },
      { route: 'POST_DETAIL', variant: 'failed', failed: true, params: { id: photos.id } },
      { route: 'POST_DETAIL', variant: 'gone', params: { id: 999999 } },
      {
        route: 'POST_DETAIL',
        variant: 'pictures',
        params: { id: photos.id },
        // Without `exact` the name would match as a part, and picture 20 would answer to "2" as
        // well. `first` settles the case where the same picture has more than one button.
        then: (page, t) =>
          page
            .getByRole('button', { name: `${t('common.picture')} 2`, exact: true })
            .first()
            .tap(),
      },
      { route: 'POST_LIST', params: { type: 0 } },
      { route: 'CREATE_POST', params: {} },
      { route: 'CREATE_POST', variant: 'edit', params: { postIdEdit: own.id, postType: own.postType } },
      { route: 'CREATE_SHARE_MY_MAP', params: { data: [] } },
      { route: 'TAG_LOCATION', params: { locationSelected: {} } },
      { route: 'TAG_USER', params: {} },
      {
        route: 'POST_REACTION_STATISTIC',
        params: {
          postId: photos.id,
          statisticReaction: [
            { emoticonType: 'LIKE', count: 3 },
            { emoticonType: 'LOVE', count: 2 },
          ],
        },
      },
      { route: 'SHARE_STATISTIC', params: { postId: shared.id } },
      { route: 'TAG_USER_STATISTIC', params: { postId: tagging.id } },
      {
        route: 'REASON_BOX',
        params: { content: 'Your voucher "Free coffee" was refused: it has run out.', name: 'Free coffee' },
      },
      { route: 'CHANGE_ACCESS_TYPE', params: { targetId: own.id } },
      {
        route: 'REVIEW_LOCATION_WITHOUT_BACKGROUND_POST',
        params: { locationKeyIdObject: placeIds(place), name: place.name },
      },
      { route: 'REACTION_ACTION', params: { itemPosition: { y: 300, heightItem: 40 } } },
    ],
    media: [
      { route: 'MEDIAS_BY_ALBUMS' },
      { route: 'ALBUMS', params: {} },
      { route: 'CAMERA', params: {} },
      { route: 'MEDIA_VIEWER', params: { medias, initialIndex: 1 } },
      { route: 'MEDIA_VIEW_ALL', params: { medias } },
      { route: 'CROP_SINGLE_IMAGE', params: { image: medias[0], cropRatio: 1 } },
    ],
    chat: [
      { route: 'CONVERSATION', tab: TAB.message },
      { route: 'CONVERSATION', variant: 'guest', as: null, tab: TAB.message },
      { route: 'CONVERSATION', variant: 'empty', as: newcomer, tab: TAB.message },
      { route: 'CONVERSATION', variant: 'failed', failed: true, tab: TAB.message },
      { route: 'MESSAGE_DETAIL', params: pair },
      { route: 'MESSAGE_DETAIL', variant: 'group', params: inGroup },
      { route: 'MESSAGE_DETAIL', variant: 'failed', failed: true, params: pair },
      {
        route: 'MESSAGE_DETAIL',
        variant: 'held',
        params: pair,
        // Depends on the wording of one sample message in the pair conversation; when that text is
        // edited, this step finds nothing to hold.
        then: (page) => holdLong(page, page.getByText('Ok bạn hiền.')),
      },
      {
        route: 'MESSAGE_DETAIL',
        variant: 'reactions',
        params: { conversationCode: 'group-reunion' },
        // Looks for a button whose name starts with 17 and a space, so "170 " would not match. The
        // number comes from the sample data and must change with it; `last` takes the match
        // furthest down the document.
        then: (page) => page.getByRole('button', { name: /^17 / }).last().tap(),
      },
      {
        route: 'MESSAGE_DETAIL',
        variant: 'closed',
        params: { conversationCode: `pair-${main}-${PEOPLE.hostile}` },
      },
      { route: 'MESSAGE_DETAIL', variant: 'system', params: { conversationCode: `system-${main}` } },
      { route: 'MESSAGE_READERS_MODAL', params: { messageId: read._id } },
      {
        route: 'MESSAGE_FORWARD',
        params: { message: { id: reacted._id, message: reacted.message, ...pair } },
      },
      { route: 'MESSAGE_MENU', params: pair },
      { route: 'MESSAGE_MENU', variant: 'group', params: inGroup },
      { route: 'MESSAGE_MEDIA', params: pair },
      { route: 'MESSAGE_MEDIA', variant: 'empty', params: inGroup },
      { route: 'NEW_PAIR_MESSAGE' },
      { route: 'NEW_GROUP_MESSAGE' },
      { route: 'VIEW_MEMBER', params: inGroup },
      { route: 'ADD_MEMBER', params: inGroup },
      { route: 'CHOOSE_NEW_MESSAGE_ADMIN', params: inGroup },
    ],
    profile: [
      { route: 'PROFILE', tab: TAB.profile },
      {
        route: 'PROFILE',
        variant: 'posts',
        tab: TAB.profile,
        // Scrolls down to the posts. The call returns as soon as the wheel event is sent and does
        // not wait for the movement to end, so whoever takes the picture has to let the page
        // settle.
        async then(page) {
          // A wheel event goes to whatever lies under the mouse, so the pointer must be over the
          // list before the wheel turns.
          await page.mouse.move(100, 400);
          await page.mouse.wheel(0, 900);
        },
      },
      { route: 'PROFILE', variant: 'guest', as: null, tab: TAB.profile },
      { route: 'PROFILE', variant: 'empty', as: newcomer, tab: TAB.profile },
      { route: 'OTHER_PROFILE', params: { userId: partner, isGoBack: true } },
      {
        route: 'OTHER_PROFILE',
        variant: 'failed',
        failed: true,
        params: { userId: partner, isGoBack: true },
      },
      { route: 'OTHER_PROFILE', variant: 'hostile', params: { userId: PEOPLE.hostile, isGoBack: true } },
      { route: 'PROFILE_INFORMATION' },
      { route: 'UPDATE_PROFILE_INFORMATION' },
      { route: 'PROFILE_MENU' },
      { route: 'PROFILE_SETTING', tab: TAB.profile },
      { route: 'NOTIFICATION_SETTING', tab: TAB.profile },
      { route: 'BLOCKED_LIST', tab: TAB.profile },
      { route: 'BLOCKED_LIST', variant: 'empty', as: newcomer, tab: TAB.profile },
      { route: 'REASON_DELETE_USER', tab: TAB.profile },
      {
        route: 'PROFILE_POST_TIME_DETAIL',
        tab: TAB.profile,
        params: { startTime: own.createdAt.replace(/^(\d+)-(\d+).*/, '$2/$1') },
      },
      { route: 'PROFILE_POST_LOCATION_DETAIL', tab: TAB.profile, params: { keyCountry: 'Việt Nam' } },
      { route: 'PROFILE_SEARCH_POST', tab: TAB.profile },
      { route: 'PROFILE_BOOKMARK' },
      { route: 'PROFILE_BOOKMARK', variant: 'empty', as: newcomer },
      { route: 'PROFILE_BOOKMARK', variant: 'failed', failed: true },
      { route: 'PROFILE_FOLLOW', params: { userId: main } },
      { route: 'PROFILE_FOLLOW', variant: 'empty', as: newcomer, params: { userId: newcomer } },
      { route: 'FOLLOW_REQUEST_LIST', params: { userId: main } },
      { route: 'FOLLOW_RECOMMEND_LIST', params: { userId: main } },
      { route: 'FOLLOW_FOLLOWING_REQUEST_LIST', params: { userId: main } },
      { route: 'NOTIFICATION' },
      { route: 'NOTIFICATION', variant: 'empty', as: newcomer },
      { route: 'NOTIFICATION', variant: 'failed', failed: true },
      { route: 'PROFILE_FEEDBACK' },
      { route: 'PROFILE_SEND_FEEDBACK' },
      { route: 'NOTIFICATION_LOCATION_NOT_AVAILABLE', params: { ...placeIds(place), content: place.name } },
      { route: 'NOTIFICATION_GOODS_NOT_AVAILABLE', params: { id: goods.id, content: goods.name } },
      { route: 'NOTIFICATION_FEEDBACK_POST', params: { postId: own.id, reason: 'SPAM' } },
    ],
  };
};

/*
 * Takes a user's own goods through a price comment and their deletion, and then adds goods from
 * outside the screen. Requests are refused on purpose at sending and at changing, to see that what
 * was typed survives. The steps build on each other: the comment that is sent is the one changed
 * and deleted, and the count of goods goes from 24 to 23 and back to 24.
 */
import { PEOPLE } from '../services/accounts/samples';
import { button, seen, tab } from './person';
import { dev, expect, openSignedIn, pressAgain, test } from './test';

test('own goods get a price comment with a photo, which fails once, is changed and deleted; then they go too', async ({
  page,
  services: { world },
}) => {
  await openSignedIn(page, world, PEOPLE.main);
  const goods = world.goods.find(({ creatorId }) => creatorId === PEOPLE.main)!;
  // Reduces the stored comments of this user on these goods to text, parsed metadata and whether
  // there is a picture. As a function it can be polled, since the service may store a comment
  // later than the screen shows it.
  const told = () =>
    world.comments
      .where(({ goodsId, userId }) => goodsId === goods.id && userId === PEOPLE.main)
      .map(({ rawContent, metadata, mediaId }) => [rawContent, JSON.parse(metadata!), !!mediaId]);
  const list = page.getByTestId('prices');

  await tab(page, 'Contribute').click();
  await button(page, /^Price of goods, 24/).click();
  await button(page, goods.name).click();

  await list.getByPlaceholder('Price').fill('43210');
  await list.getByPlaceholder('Comment something').fill('At the gate');
  await seen(list, 'button', 'Picture').first().click();
  await page.getByRole('checkbox').first().click();
  await expect(button(page, 'Remove: Picture 1')).toBeVisible();

  world.obstruct('createCommentForGoods', { refuse: 'OUT_OF_ORDER' });
  await button(page, 'Send').click();
  // The fields empty although the service refused; the comment waits behind "Retry" with its price
  // and picture.
  await expect(list.getByPlaceholder('Comment something')).toHaveValue('');
  await button(page, 'Retry').click();
  await expect.poll(told).toEqual([['At the gate', { price: 43_210, currencyId: 1 }, true]]);

  // What is being written waits while another comment is changed.
  await list.getByPlaceholder('Comment something').fill('Half a word');
  await button(list, 'Menu').click();
  await button(page, 'Edit').click();
  await expect(list.getByPlaceholder('Price')).toHaveValue('43,210');
  await list.getByPlaceholder('Price').fill('');
  world.obstruct('updateCommentForGoods', { refuse: 'OUT_OF_ORDER' });
  await button(page, 'Save').click();
  // The refused change must not stay on the screen: the old price stands there again until a later
  // save succeeds.
  await expect(list.getByText('43,210đ', { exact: true })).toBeVisible();
  await pressAgain(button(page, 'Save'), button(page, 'Send'));
  await expect(list.getByPlaceholder('Comment something')).toHaveValue('Half a word');
  // A cleared price leaves the metadata altogether; a stored `null` or 0 would fail here.
  expect(told()).toEqual([['At the gate', { currencyId: 1 }, true]]);

  await button(list, 'Menu').click();
  await button(page, 'Delete').click();
  await button(page, 'Agree').click();
  await expect.poll(told).toEqual([]);

  // `button` would take the last menu in sight; the one wanted here is the first.
  await seen(page, 'button', 'Menu').first().click();
  await button(page, 'Delete').click();
  await page.getByText('Are you sure you want to delete this product?').waitFor();
  await button(page, 'Delete').click();
  await expect(page.getByText('23 goods')).toBeVisible();

  // What is told on another tab meanwhile stands here too.
  const { name, regionId: adId, currencyId, measurementId } = world.goods.find(({ price }) => !!price)!;
  // Region, currency and unit are borrowed from goods that exist, so the request refers to known
  // ones; the region goes under the name `adId`. The longer name tells the new goods from their
  // model.
  const added = { name: `${name} mới`, adId, currencyId, measurementId, price: 5000, medias: [] };
  await dev(page).dispatch('Contribute/createContributeItemRequest', added);
  await expect(button(page, added.name)).toBeVisible();
  await expect(page.getByText('24 goods')).toBeVisible();
  await button(page, 'Back').click();
  await expect(button(page, /^Price of goods, 24/)).toBeVisible();
});

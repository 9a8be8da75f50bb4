import { PEOPLE } from '../services/accounts/samples';
import { findPair } from '../services/chat/data';
import { sendMessage } from '../services/chat/write';
import { asPerson } from './person';
import { expect, openScreen, openSignedIn, test, writePost } from './test';

test('through posts, a person, a hashtag, a chat and a place, and "Back" leads through all of them again', async ({
  page,
  services: { world },
}) => {
  test.slow();
  const { main, partner } = PEOPLE;
  const { id } = world.places.WHERE.find(({ name }) => name === 'Chùa Cầu')!;
  const { code: conversationCode } = findPair(world, main, partner)!;
  const message = `Hẹn ở &[Chùa Cầu](whereId:${id}) nhé`;
  sendMessage(world, { conversationCode, userId: partner, message });
  const before = (minutes: number) => ({
    createdAt: new Date(Date.now() - minutes * 60_000).toISOString(),
  });
  writePost(world, 'Đèn lồng lên đèn #phocovang', before(2));
  writePost(world, 'Chiều bên sông #phocovang', before(1));
  writePost(world, 'Sáng ở phố cổ');
  await openSignedIn(page, world);
  const an = asPerson(page);
  const text = (shown: string | RegExp) => page.getByText(shown).filter({ visible: true }).first();
  const { name } = world.accounts.need(partner);
  const profile = an.see('button', 'Inbox');
  const results = an.see('searchbox').or(an.see('textbox')).first();

  await an.pressTab('Community');
  await an.press(text('Sáng ở phố cổ'));
  await expect(an.see('button', 'Back')).toBeVisible();
  await an.press(an.see('button', 'View profile').first());
  await expect(profile).toBeVisible();
  await an.pressButton(/^Chiều bên sông/);
  await an.press(an.see('button', 'Comment').first());
  await expect(an.see('textbox')).toBeVisible();
  await an.press(text('#phocovang'));
  await expect(results).toHaveValue('#phocovang');
  await an.pressButton(new RegExp(`^${name}, Đèn lồng`));
  await an.press(an.see('button', 'View profile').first());
  await an.press(profile);
  await an.press(
    page
      .getByTestId('messages')
      .getByText(/Chùa Cầu/)
      .last(),
  );
  await expect(an.see('heading', 'Chùa Cầu')).toBeInViewport();

  for (const shown of [
    page.getByTestId('messages'),
    profile,
    text('Đèn lồng lên đèn'),
    results,
    text('Chiều bên sông'),
    an.see('button', 'Comment').first(),
    profile,
    text('Sáng ở phố cổ'),
    an.see('tab', 'Community'),
  ]) {
    await an.pressButton('Back');
    await expect(shown).toBeVisible();
  }
});

test('a profile that was read far down is where it was, also after it was opened once more above', async ({
  page,
  services: { world },
}) => {
  const userId = PEOPLE.partner;
  for (let number = 90; number > 0; number -= 1)
    writePost(world, `Bài ${number}`, { createdAt: new Date(Date.now() - number * 60_000).toISOString() });
  await openSignedIn(page, world);
  const open = () => openScreen(page, 'OTHER_PROFILE', { userId, isGoBack: true });
  const tile = (number: number) =>
    page.getByRole('button', { name: new RegExp(`^Bài ${number},`) }).filter({ visible: true });
  await open();
  await expect(tile(1)).toBeVisible();
  await page.mouse.move(195, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 400);
    await expect(tile(70)).toBeInViewport({ timeout: 200 });
  }).toPass();
  const top = async () => (await tile(70).boundingBox())?.y;
  await (await tile(70).elementHandle())!.waitForElementState('stable');
  const place = await top();

  await openScreen(page, 'POST_DETAIL', { id: 7 });
  await expect(page.getByRole('heading', { name: 'Post' })).toBeVisible();
  await open();
  await expect(tile(1)).toBeVisible();
  await page.goBack();
  await expect(tile(1)).toHaveCount(0);
  await page.goBack();
  await expect(tile(70)).toBeInViewport();
  await expect.poll(top).toBe(place);
});

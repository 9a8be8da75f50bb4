import { PEOPLE } from '../services/accounts/samples';
import { findPair } from '../services/chat/data';
import { sendMessage } from '../services/chat/write';
import { asPerson } from './person';
import { expect, openSignedIn, test, writePost } from './test';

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

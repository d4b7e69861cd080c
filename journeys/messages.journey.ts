import { openSignedIn } from './user-actions';
import { expect, test } from './with-sandbox';

test('reports a won bet, lists all messages after a failed request, and hides the bell after the log-out', async ({
  page,
  sandbox,
}) => {
  const { world, faults } = sandbox;
  const [user] = world.users();
  if (!user) throw new Error('There is no test user');
  world.freeze();
  world.setOdd(1001, 1021, 2.5);
  const choice = { eventId: 1001, marketId: 102, outcomeTypeId: 1021, parameters: [] };
  const terms = { type: 'ORDINAR' as const, systemSize: 0, stake: 100_000, fromBonus: false };
  const items = [{ ...terms, outcomes: [{ odd: 2.5, choice }] }];
  world.bookmaker.placeBet(user.accountId, { items, saveAny: 'ALWAYS' });
  world.setEventStatus(1001, 'EVENT_ENDED');

  await openSignedIn(page, sandbox);
  await page.getByRole('button', { name: 'Configure later' }).click();
  await page.getByRole('tab', { name: 'Profile' }).click();
  const bell = page.getByRole('button', { name: 'Notifications' });
  await bell.click();
  const messages = page.getByTestId('notifications.card');
  await expect(messages.first()).toContainText(/Paid into your account: 2\s500\s₸/);

  faults.add({ path: '/api/messages', status: 500, times: 1 });
  const all = world.messages.page(user.id, { offset: 0, limit: 1000 }, 'en').items;
  const last = messages
    .filter({ hasText: all.at(-1)?.header })
    .filter({ hasText: all.at(-1)?.rendered_text });
  await messages.first().hover();
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(last.last()).toBeInViewport({ timeout: 500 });
  }).toPass();

  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByText('Log out').click();
  await expect(bell).toHaveCount(0);
});

import { expect, test } from './with-sandbox';

for (const flags of [
  'EVENT_SSE_PROBS',
  'NEW_OUTCOMES_STRUCT_ENABLED=off',
  'NEW_COUNTERS_ENDPOINT,FETCH_COMMON_DATA_NEW=off',
]) {
  test.describe(`with the flags ${flags}`, () => {
    test.use({ flags });

    test("follows a match until it ends, although it isn't a top match", async ({
      page,
      sandbox: { world },
    }) => {
      const id = 1003;
      const name = world.event(id, 'en')?.competitors.map((competitor) => competitor.name);
      const odd = page.getByRole('button', { name: /^1\s/ }).first();
      await page.goto('/');
      await page.getByRole('tab', { name: 'Sport', exact: true }).click();
      await page.getByRole('link', { name: name?.join(' – ') }).click();
      await expect(odd).toBeVisible();

      world.freeze();
      world.setOdd(id, 1021, 7.77);
      await expect(odd).toContainText('7.77');
      world.setEventStatus(id, 'EVENT_SUSPENDED');
      await expect(page.getByText('Acceptance of bets for this event is suspended')).toBeVisible();
      world.setEventStatus(id, 'EVENT_TRADING');
      await expect(odd).toBeVisible();
      world.setEventStatus(id, 'EVENT_ENDED');
      await expect(page.getByText('Event completed')).toBeVisible();
    });
  });
}

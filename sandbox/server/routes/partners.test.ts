import { startTestSandbox, stopTestSandboxes } from '../testing';

afterEach(stopTestSandboxes);

it('shows the pages of other companies as strangers to the app, with whatever they were handed as text', async () => {
  const { address } = await startTestSandbox();
  const open = async (path: string, language: string) => {
    const answer = await fetch(`${address}/partners${path}`, { headers: { 'accept-language': language } });
    expect(answer.headers.get('content-security-policy')).toBe('sandbox allow-scripts allow-forms');
    return answer.text();
  };
  const chat = await open('/customer/action/open_chat?license_id=%3Cb%3E7', 'ru');
  expect(chat).toContain('<output>&lt;b&gt;7</output>');
  expect(chat).toContain('Поддержка');
  expect((await open('/statistics', 'en')).match(/\d+ : \d+/g)?.length).toBeGreaterThan(2);
  for (const path of [
    '/sport-games?cid=1',
    '/turbo-games/aviator?user=1',
    '/turbo-demo/dice',
    '/../game-browser/',
  ]) {
    await open(path, 'en');
  }
});

it.each([
  ['License', 200],
  ['AML_Policy_uz', 200],
  ['Responsible_Gambling_kz', 200],
  ['Privacy_Policy_ru', 200],
  ['Terms_and_Conditions_undefined', 404],
])('has the documents of the app’s languages alone: %s', async (name, status) => {
  const { address } = await startTestSandbox();
  expect((await fetch(`${address}/content/documents/rules_quelmar/${name}.pdf`)).status).toBe(status);
});

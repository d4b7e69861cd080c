import { createLater, loadDeferred } from '.';

it('loads code only once for several callers, and retries after a failure', async () => {
  const read = jest.fn(async () => 'code').mockRejectedValueOnce(new Error('No connection'));
  const later = createLater(read);
  const listener = jest.fn();
  later.subscribe(listener);
  await Promise.all([later.load(), loadDeferred()]);
  expect(read).toHaveBeenCalledTimes(2);
  expect(listener).toHaveBeenCalledTimes(1);
  expect(later.getContent()).toBe('code');
});

it('provides code at once if the app already contains it', () => {
  const later = createLater(() => Object.assign(Promise.resolve('code'), { _result: 'code' }));
  void later.load();
  expect(later.getContent()).toBe('code');
});

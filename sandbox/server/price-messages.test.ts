import { PriceMessages } from './price-messages';

it('sends the first cash-out price at once, later prices every three seconds, and the end of an offer at once', () => {
  jest.useFakeTimers();
  const sent: string[] = [];
  const messages = new PriceMessages((bytes) => {
    const { betId, amount, outdated } = JSON.parse(new TextDecoder().decode(bytes).slice(5)).cashoutUpdate;
    sent.push(`${betId} ${outdated ? 'none' : amount}`);
  });
  const add = (betId: string, amount: number, outdated = false) =>
    messages.add({ betId, accountId: '1', amount, outdated });
  const sentSince = (wait = 0) => {
    jest.advanceTimersByTime(wait);
    return sent.splice(0);
  };

  add('a', 1);
  add('a', 2);
  add('a', 3);
  add('a', 4);
  add('b', 9);
  expect(sentSince()).toEqual(['a 1', 'a 2', 'b 9']);
  expect(sentSince(2999)).toEqual([]);
  expect(sentSince(1)).toEqual(['a 4']);
  add('a', 5);
  add('a', 5, true);
  expect(sentSince(3000)).toEqual(['a none']);
  add('a', 6);
  add('a', 7);
  messages.stop();
  expect(sentSince(3000)).toEqual(['a 6']);
  jest.useRealTimers();
});

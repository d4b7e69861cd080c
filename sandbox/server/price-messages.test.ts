import { PriceMessages } from './price-messages';

it('sends the first price at once, later prices every three seconds, and the end of prices at once', () => {
  jest.useFakeTimers();
  const sent: string[] = [];
  const messages = new PriceMessages((bytes) => {
    const { betId, amount, outdated } = JSON.parse(new TextDecoder().decode(bytes).slice(5)).cashoutUpdate;
    sent.push(`${betId} ${outdated ? 'none' : amount}`);
  });
  const tell = (betId: string, amount: number, outdated = false) =>
    messages.tell({ betId, accountId: '1', amount, outdated });
  const sentSince = (wait = 0) => {
    jest.advanceTimersByTime(wait);
    return sent.splice(0);
  };

  tell('a', 1);
  tell('a', 2);
  tell('a', 3);
  tell('a', 4);
  tell('b', 9);
  expect(sentSince()).toEqual(['a 1', 'a 2', 'b 9']);
  expect(sentSince(2999)).toEqual([]);
  expect(sentSince(1)).toEqual(['a 4']);
  tell('a', 5);
  tell('a', 5, true);
  expect(sentSince(3000)).toEqual(['a none']);
  tell('a', 6);
  tell('a', 7);
  messages.stop();
  expect(sentSince(3000)).toEqual(['a 6']);
  jest.useRealTimers();
});

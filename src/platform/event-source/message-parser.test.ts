import { createMessageParser, type StreamMemory } from './message-parser';

const stream = [
  'retry: 2500\r\n: alive\r\n',
  'id: 7\r\ndata: {"odd":1.85}\r\n\r\n',
  'event: reload\rdata:first\rdata: second\r\r',
  'data\n\n',
  'id: 8\n\n',
  'id: 9\ndata: the last one never ends\n',
].join('');

it.each([1, 2, 3, 7, stream.length])('parses the same messages from pieces of %i characters', (length) => {
  const memory: StreamMemory = { lastEventId: '' };
  const onComment = jest.fn();
  const read = createMessageParser(memory, onComment);
  const messages = [];
  for (let start = 0; start < stream.length; start += length) {
    messages.push(...read(stream.slice(start, start + length)));
  }
  expect(messages).toEqual([
    { event: 'message', data: '{"odd":1.85}' },
    { event: 'reload', data: 'first\nsecond' },
    { event: 'message', data: '' },
  ]);
  expect(memory).toEqual({ lastEventId: '8', retry: 2500 });
  expect(onComment).toHaveBeenCalledTimes(1);
});

it('returns a message as soon as its blank line has arrived', () => {
  const read = createMessageParser({ lastEventId: '' }, () => {});
  expect(read('data: 1\r\r')).toEqual([{ event: 'message', data: '1' }]);
});

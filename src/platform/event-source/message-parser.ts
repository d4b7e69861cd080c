export interface StreamMessage {
  event: string;
  data: string;
}

/** What the app needs to reconnect to a stream of updates from the server. */
export interface StreamMemory {
  /** The id of the last complete message. */
  lastEventId: string;
  /** The pause in milliseconds that the server wants between two connections. */
  retry?: number;
}

const FIELD = /^([^:]+)(?:: ?(.*))?$/s;

/**
 * Parses the text of an event stream, which arrives in pieces of any length. Returns each message as soon as its final
 * blank line has arrived.
 */
export const createMessageParser = (memory: StreamMemory, onComment: () => void) => {
  let rest = '';
  let endsWithReturn = false;
  let { lastEventId } = memory;
  let event = '';
  let data: string[] = [];

  const fields: Partial<Record<string, (value: string) => void>> = {
    event: (value) => {
      event = value;
    },
    data: (value) => data.push(value),
    id: (value) => {
      if (!value.includes('\0')) lastEventId = value;
    },
    retry: (value) => {
      if (/^\d+$/.test(value)) memory.retry = Number(value);
    },
  };

  const endMessage = (): StreamMessage[] => {
    const message = { event: event || 'message', data: data.join('\n') };
    const isEmpty = data.length === 0;
    memory.lastEventId = lastEventId;
    event = '';
    data = [];
    return isEmpty ? [] : [message];
  };

  const readLine = (line: string) => {
    if (line === '') return endMessage();
    if (line.startsWith(':')) onComment();
    const [, name = '', value = ''] = FIELD.exec(line) ?? [];
    fields[name]?.(value);
    return [];
  };

  return (text: string): StreamMessage[] => {
    if (!text) return [];
    const completesLineEnd = endsWithReturn && text.startsWith('\n');
    endsWithReturn = text.endsWith('\r');
    const lines = (rest + text.slice(completesLineEnd ? 1 : 0)).split(/\r\n|\r|\n/);
    rest = lines.pop() ?? '';
    return lines.flatMap(readLine);
  };
};

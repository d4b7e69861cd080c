/** What a server may send in a field's place on the day when somebody has changed something there. */
const breakages: Record<string, (value: unknown) => unknown> = {
  null: () => null,
  'another type': (value) => (typeof value === 'string' ? 12_345 : 'some text'),
  'an empty record': () => ({}),
  nothing: () => undefined,
  'a huge number': () => 1e21,
  'an unknown name': () => 'NEVER_HEARD_OF',
};

export const breakageNames = Object.keys(breakages);

/** One field of one record, in all that is answered to one question. */
export interface Breach {
  question: string;
  /** `*` stands for the places of a list: `items.*.tournament.name`. */
  field: string;
  breakage: string;
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

/** Every field that an answer has. */
export const fieldsOf = (answer: unknown): string[] => {
  if (!isRecord(answer)) return [];
  const fields = Object.entries(answer).flatMap(([name, value]) => {
    const own = Array.isArray(answer) ? '*' : name;
    return [own, ...fieldsOf(value).map((field) => `${own}.${field}`)];
  });
  return [...new Set(fields)];
};

/** Breaks the first record of each list that has the field. */
const breakField = (answer: unknown, field: string, breakage: string): boolean => {
  if (!isRecord(answer)) return false;
  const [own = '', ...rest] = field.split('.');
  const names = own === '*' && Array.isArray(answer) ? Object.keys(answer) : [own];
  return names.some((name) => {
    if (rest.length > 0) return breakField(answer[name], rest.join('.'), breakage);
    if (!(name in answer)) return false;
    answer[name] = breakages[breakage]?.(answer[name]);
    return true;
  });
};

/** Hands the bodies of an answer through: a list, say, or each message of a stream. */
export const changeAnswer = async (answer: Response, change: (body: unknown) => void) => {
  const { status, headers, body } = answer;
  const type = headers.get('content-type') ?? '';
  const rewrite = (text: string) => {
    const record: unknown = JSON.parse(text);
    change(record);
    return JSON.stringify(record);
  };
  if (type.includes('json')) return new Response(rewrite(await answer.text()), { status, headers });
  if (!type.includes('event-stream') || !body) return answer;
  const decoder = new TextDecoder();
  const encoder = new TextEncoder();
  // The sandbox writes a message at a time.
  const messages = new TransformStream<Uint8Array, Uint8Array>({
    transform(bytes, controller) {
      const text = decoder.decode(bytes).replace(/^data: (.+)$/gm, (_, data) => `data: ${rewrite(data)}`);
      controller.enqueue(encoder.encode(text));
    },
  });
  return new Response(body.pipeThrough(messages), { status, headers });
};

export const breakAnswer = (answer: Response, { field, breakage }: Breach) =>
  changeAnswer(answer, (body) => breakField(body, field, breakage));

/** What a server may send in a field's place on the day when somebody has changed something there. */
const breakages: Record<string, (value: unknown) => unknown> = {
  null: () => null,
  'another type': (value) => (typeof value === 'string' ? 12_345 : 'some text'),
  'an empty record': () => ({}),
  nothing: () => undefined,
  'a huge number': () => 1e21,
  'an unknown name': () => 'NEVER_HEARD_OF',
  'the same as text': (value) => (typeof value === 'object' ? value : String(value)),
  'the year 0': () => '0000-01-01T00:00:00Z',
  'a long text': () => 'W'.repeat(10_000),
};

export const breakageNames = Object.keys(breakages);

/** One field, in all that is answered to one question. */
export interface Breach {
  question: string;
  /** `*` stands for the places of a list: `items.*.tournament.name`. */
  field: string;
  breakage: string;
  /** Of one record, or of all of them, as when somebody has renamed it. */
  extent: 'one' | 'all';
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

/** One is the first record of each list that has the field. */
const breakField = (answer: unknown, { field, breakage, extent }: Omit<Breach, 'question'>): boolean => {
  if (!isRecord(answer)) return false;
  const [own = '', ...rest] = field.split('.');
  const names = own === '*' && Array.isArray(answer) ? Object.keys(answer) : [own];
  const breakOne = (name: string) => {
    if (rest.length > 0) return breakField(answer[name], { field: rest.join('.'), breakage, extent });
    if (!(name in answer)) return false;
    answer[name] = breakages[breakage]?.(answer[name]);
    return true;
  };
  return extent === 'one' ? names.some(breakOne) : names.map(breakOne).includes(true);
};

/** With whole numbers of any length. */
const writeJson = (record: unknown) =>
  JSON.stringify(record, (_, value) => (typeof value === 'bigint' ? `digits ${value}` : value)).replace(
    /"digits (\d+)"/g,
    '$1',
  );

/** Hands the bodies of an answer through: a list, say, or each message of a stream. */
export const changeAnswer = async (answer: Response, change: (body: unknown) => void) => {
  const { status, headers, body } = answer;
  const type = headers.get('content-type') ?? '';
  const rewrite = (text: string) => {
    const record: unknown = JSON.parse(text);
    change(record);
    return writeJson(record);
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

export const breakAnswer = (answer: Response, breaches: Breach[]) =>
  changeAnswer(answer, (body) => {
    for (const breach of breaches) breakField(body, breach);
  });

/** Wrong values that a faulty server might send. Each function receives the right value and returns a wrong one. */
const breakages: Record<string, (value: unknown) => unknown> = {
  null: () => null,
  'another type': (value) => (typeof value === 'string' ? 12_345 : 'some text'),
  'an empty record': () => ({}),
  'no value': () => undefined,
  'a huge number': () => 1e21,
  'an unknown name': () => 'UNKNOWN_NAME',
  'the same as text': (value) => (typeof value === 'object' ? value : String(value)),
  'the year 0': () => '0000-01-01T00:00:00Z',
  'a long text': () => 'W'.repeat(10_000),
};

export const breakageNames = Object.keys(breakages);

/** A field that the test deletes or replaces by a wrong value, in all responses of an endpoint. */
export interface BrokenField {
  /** For example `GET /api/events/*`. */
  endpoint: string;
  /**
   * The path of the deleted or wrong field, such as `items.*.tournament.name`. The `*` stands for the items of a list.
   */
  field: string;
  breakage: string;
  /**
   * The test breaks one field in the responses, for example the start time of matches. `one`: the start time is wrong
   * only in the first match of each response. `all`: it is wrong in all matches.
   */
  extent: 'one' | 'all';
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

/** Returns the paths of all fields in a response's body, such as `items.*.id`. */
export const getFields = (body: unknown): string[] => {
  if (!isRecord(body)) return [];
  const fields = Object.entries(body).flatMap(([name, value]) => {
    const part = Array.isArray(body) ? '*' : name;
    return [part, ...getFields(value).map((field) => `${part}.${field}`)];
  });
  return [...new Set(fields)];
};

/**
 * Deletes a field or gives it a wrong value. Returns false if the response doesn't contain the field. With the extent
 * "one", only the first item that has the field is changed, such as the first match.
 */
const breakField = (body: unknown, { field, breakage, extent }: Omit<BrokenField, 'endpoint'>): boolean => {
  if (!isRecord(body)) return false;
  const [part = '', ...rest] = field.split('.');
  const names = part === '*' && Array.isArray(body) ? Object.keys(body) : [part];
  const breakIn = (name: string) => {
    if (rest.length > 0) return breakField(body[name], { field: rest.join('.'), breakage, extent });
    if (!(name in body)) return false;
    body[name] = breakages[breakage]?.(body[name]);
    return true;
  };
  return extent === 'one' ? names.some(breakIn) : names.map(breakIn).includes(true);
};

/** Converts a value to JSON. Unlike `JSON.stringify`, supports bigint. */
const toJson = (body: unknown) =>
  JSON.stringify(body, (_, value) => (typeof value === 'bigint' ? `digits ${value}` : value)).replace(
    /"digits (\d+)"/g,
    '$1',
  );

/**
 * Applies a change to the JSON body of a response, or to each message if the response is a stream of server-sent
 * events.
 */
export const changeBodies = async (response: Response, change: (body: unknown) => void) => {
  const { status, headers, body } = response;
  const type = headers.get('content-type') ?? '';
  const changeJson = (text: string) => {
    const parsed: unknown = JSON.parse(text);
    change(parsed);
    return toJson(parsed);
  };
  if (type.includes('json')) return new Response(changeJson(await response.text()), { status, headers });
  if (!type.includes('event-stream') || !body) return response;
  const decoder = new TextDecoder();
  const encoder = new TextEncoder();
  // Each chunk contains complete server-sent events, because the simulated server writes them one by one.
  const messages = new TransformStream<Uint8Array, Uint8Array>({
    transform(chunk, controller) {
      const text = decoder.decode(chunk).replace(/^data: (.+)$/gm, (_, data) => `data: ${changeJson(data)}`);
      controller.enqueue(encoder.encode(text));
    },
  });
  return new Response(body.pipeThrough(messages), { status, headers });
};

export const breakResponse = (response: Response, brokenFields: BrokenField[]) =>
  changeBodies(response, (body) => {
    for (const brokenField of brokenFields) breakField(body, brokenField);
  });

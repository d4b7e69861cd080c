import type { EventProbabilities, EventProbabilityMarket, EventRecord } from '../world';

const encoder = new TextEncoder();

/** The JSON text of objects that never change, so that each is only converted once. */
const known = new WeakMap<object, Uint8Array>();

function once(key: object, write: () => string): Uint8Array {
  const old = known.get(key);
  if (old) return old;
  const bytes = encoder.encode(write());
  known.set(key, bytes);
  return bytes;
}

/** Joins the parts of a response. A part is a text, or bytes that were prepared earlier. */
class Writer {
  private readonly parts: Uint8Array[] = [];
  private text = '';

  add(part: string | Uint8Array): this {
    if (typeof part === 'string') this.text += part;
    else {
      this.flush();
      this.parts.push(part);
    }
    return this;
  }

  addAll<T>(items: readonly T[], add: (item: T) => void): this {
    items.forEach((item, index) => {
      if (index > 0) this.add(',');
      add(item);
    });
    return this;
  }

  bytes(): Uint8Array<ArrayBuffer> {
    this.flush();
    const whole = new Uint8Array(this.parts.reduce((length, part) => length + part.length, 0));
    let index = 0;
    for (const part of this.parts) {
      whole.set(part, index);
      index += part.length;
    }
    return whole;
  }

  private flush(): void {
    if (this.text) this.parts.push(encoder.encode(this.text));
    this.text = '';
  }
}

const withoutBraces = (object: object) => JSON.stringify(object).slice(1, -1);

function writeOdds(writer: Writer, { markets, ...rest }: EventProbabilities): void {
  writer
    .add(`{${withoutBraces(rest)},"markets":[`)
    .addAll(markets, (market: EventProbabilityMarket) =>
      writer.add(once(market, () => JSON.stringify(market))),
    )
    .add(']}');
}

function writeEvent(writer: Writer, event: EventRecord): void {
  const { probabilities, ...fields } = event;
  // Only list fields here that never change for a match. All others are converted to JSON for each response.
  const { id, eventDate, top, tags, eventType, tournament, competitors, homeCompetitorIds, ...others } =
    fields;
  const { sources, comments, comment, ...changing } = others;
  const constant = { id, eventDate, top, tags, eventType, tournament, competitors, homeCompetitorIds };
  writer
    .add('{')
    // The fields in `constant` never change, so convert them to JSON only once for each match and language. `once`
    // stores the result for the array `competitors`, because each match has its own array in each language.
    .add(once(competitors, () => withoutBraces({ ...constant, sources, comments, comment })))
    .add(`,${withoutBraces(changing)},"probabilities":`);
  if (probabilities) writeOdds(writer, probabilities);
  else writer.add('null');
  writer.add('}');
}

export function encodeEvent(event: EventRecord): Uint8Array<ArrayBuffer> {
  const writer = new Writer();
  writeEvent(writer, event);
  return writer.bytes();
}

/**
 * Creates the JSON of a response with a list of matches, fast enough for 500 matches every two seconds. `pageKeys`
 * contains further fields of the response, such as the key of the next page.
 */
export function encodeEvents(events: readonly EventRecord[], pageKeys?: object): Uint8Array<ArrayBuffer> {
  const writer = new Writer();
  return writer
    .add('{"items":[')
    .addAll(events, (event) => writeEvent(writer, event))
    .add(pageKeys ? `],${withoutBraces(pageKeys)}}` : ']}')
    .bytes();
}

import { delayEmptyWindows } from './empty-windows';

const ADDRESS = 'https://bank.test/pay';

interface OpenedWindow {
  closed: boolean;
  close(): void;
  focus(): void;
  location: string | { href: string; assign(address: string): void; replace(address: string): void };
  document: { location: unknown; write(html: string): void; title: string };
}

type Attributes = Record<string, string>;

/** A form or button. */
class Element {
  constructor(readonly attributes: Attributes) {}
  getAttribute = (name: string) => this.attributes[name] ?? null;
  setAttribute = (name: string, value: string) => Object.assign(this.attributes, { [name]: value });
}

/**
 * Returns the `window.open` of a payment page that contains the iframe "frame", the calls that reach the phone, and two
 * functions that send a form: by a button and by a script.
 */
const openPage = () => {
  const calls: unknown[][] = [];
  let listener = (_event: object) => {};
  class Form extends Element {
    ownerDocument = { defaultView: window };
    submit() {}
  }
  const window = {
    addEventListener: (_type: 'submit', added: typeof listener) => {
      listener = added;
    },
    open: (...call: unknown[]): OpenedWindow | undefined => void calls.push(call),
    focus: () => calls.push(['focus']),
  };
  const document = {
    querySelector: (selector: string) => (selector === 'iframe[name="frame"]' ? {} : null),
    implementation: { createHTMLDocument: () => ({ write: () => {}, querySelector: () => null }) },
  };
  const names = ['window', 'document', 'CSS', 'HTMLFormElement'];
  new Function(...names, delayEmptyWindows)(window, document, { escape: String }, Form);
  const press = (form: Attributes, button?: Attributes, defaultPrevented = false) => {
    listener({ target: new Form(form), submitter: button && new Element(button), defaultPrevented });
    return button?.formtarget ?? form.target;
  };
  const submit = (form: Attributes) => {
    new Form(form).submit();
    return form.target;
  };
  return { open: window.open, calls, press, submit };
};

it.each<[string, (opened: OpenedWindow) => void]>([
  ['location = …', (opened) => Object.assign(opened, { location: ADDRESS })],
  ['location.href = …', ({ location }) => Object.assign(location, { href: ADDRESS })],
  ['location.assign(…)', ({ location }) => typeof location === 'object' && location.assign(ADDRESS)],
  ['location.replace(…)', ({ location }) => typeof location === 'object' && location.replace(ADDRESS)],
  ['document.location = …', (opened) => Object.assign(opened.document, { location: ADDRESS })],
])('opens an empty window only when the page sets its address by %s', (_name, setAddress) => {
  for (const call of [[], ['', 'bank', 'width=400'], ['about:blank', '_blank']]) {
    const { open, calls } = openPage();
    const opened = open(...call);
    expect(calls).toEqual([]);
    if (opened) setAddress(opened);
    expect(calls).toEqual([[ADDRESS, '_blank']]);
  }
});

it('accepts other calls on the empty window', () => {
  const { open, calls } = openPage();
  const opened = open();
  opened?.focus();
  opened?.document.write('<p>Please wait</p>');
  expect(opened?.closed).toBe(false);
  opened?.close();
  expect([opened?.closed, calls]).toEqual([true, []]);
});

it.each([[[ADDRESS, 'bank', 'width=400']], [['', '_self']], [['about:blank', 'frame']]])(
  'doesn’t change a call that opens an address or an existing frame: %j',
  (call) => {
    const { open, calls } = openPage();
    open(...call);
    expect(calls).toEqual([call]);
  },
);

it('lets a form replace the page if it would lose its fields in a new window', () => {
  const { open, press, submit } = openPage();
  const method = 'POST';
  expect(press({ method, target: 'bank' })).toBe('bank');
  open('', 'bank');
  open('', '');
  expect([
    press({ method, target: 'bank' }),
    press({ method, target: '_blank' }),
    press({}, { formmethod: 'post', formtarget: '_blank' }),
    submit({ method, target: '_blank' }),
  ]).toEqual(['_top', '_top', '_top', '_top']);
  expect([
    press({ target: '_blank' }),
    press({ method, target: '_blank' }, { formmethod: 'get' }),
    press({ method, target: '_blank' }, undefined, true),
    press({ method, target: 'frame' }),
    submit({ method }),
  ]).toEqual(['_blank', '_blank', '_blank', 'frame', undefined]);
});

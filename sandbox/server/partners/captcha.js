/**
 * Imitates the script that shows captchas. Every third captcha has a button that the user must press; the others solve
 * themselves. If the user taps beside the captcha, it closes. As with real captchas, the app can only notice this by
 * the `visibility` of the captcha's outer element. Like real captchas, this one only works in a page with a host name.
 */
(() => {
  const loader = document.currentScript;
  const { searchParams } = new URL(loader.src);
  const label = searchParams.get('hl') === 'ru' ? 'Я не робот' : 'I am not a robot';
  const widgets = [];
  let solve = () => {};

  const element = (tag, style, properties = {}) => {
    const made = Object.assign(document.createElement(tag), properties);
    made.style.cssText = style;
    return made;
  };

  const layer = element('div', 'visibility:hidden;position:fixed;inset:0;z-index:2000000000');
  const close = () => {
    layer.style.visibility = 'hidden';
  };
  layer.append(
    element('div', 'position:absolute;inset:0;background:#0008', { onclick: close }),
    element(
      'iframe',
      'position:absolute;left:50%;top:50%;width:280px;height:96px;margin:-48px -140px;border:0;border-radius:16px',
      {
        title: 'recaptcha challenge',
        srcdoc: `<body style="margin:0;display:grid;height:100vh;background:#fff">
          <button style="margin:20px;border:0;border-radius:12px;background:#262626;color:#fff;font:600 16px sans-serif"
            onclick="parent.postMessage('captcha-solved', '*')">${label}</button>`,
      },
    ),
  );
  addEventListener('message', ({ data }) => {
    if (data !== 'captcha-solved' || layer.style.visibility === 'hidden') return;
    close();
    solve();
  });

  const call = (listener, ...values) =>
    (typeof listener === 'string' ? window[listener] : listener)?.(...values);

  window.grecaptcha = {
    ready: (then) => then(),
    render(_, settings) {
      if (!layer.isConnected) document.body.append(layer);
      widgets.push({ settings, response: '' });
      return widgets.length - 1;
    },
    async execute(id = 0) {
      const widget = widgets[id];
      try {
        if (!location.hostname) throw new Error('Invalid domain for site key');
        const { token, tap } = await (await fetch(new URL('captcha-token', loader.src))).json();
        solve = () => {
          widget.response = token;
          call(widget.settings.callback, token);
        };
        if (tap) layer.style.visibility = 'visible';
        else solve();
      } catch {
        call(widget.settings['error-callback']);
      }
    },
    reset(id = 0) {
      widgets[id].response = '';
      close();
    },
    getResponse: (id = 0) => widgets[id].response,
  };
  call(searchParams.get('onload') ?? undefined);
})();

import { html, raw } from 'hono/html';
import { type PageAppearance, page } from '../page';

const TEXTS = {
  en: { title: 'How do you like Quelmar?', comment: 'What could be better?', send: 'Send' },
  ru: { title: 'Как вам Quelmar?', comment: 'Что сделать лучше?', send: 'Отправить' },
};

const STYLE = raw(`<style>
  .marks { display: flex; gap: 8px; margin-bottom: 24px; }
  .marks label { flex: 1; margin: 0; }
  .marks input { position: absolute; opacity: 0; width: 1px; height: 1px; }
  .marks span {
    display: grid;
    place-items: center;
    height: 56px;
    border: 1px solid transparent;
    border-radius: 16px;
    background: var(--field);
    color: var(--text);
    font-size: 20px;
    cursor: pointer;
  }
  .marks input:checked + span { border-color: var(--accent); font-weight: 700; }
  .marks input:focus-visible + span { outline: 2px solid var(--accent); }
</style>`);

// Tells the app that the survey was submitted. On phones, the app shows this page in a web view, and in browsers in an
// iframe.
const SCRIPT = raw(`<script>
  document.querySelector('form').addEventListener('submit', (event) => {
    event.preventDefault();
    if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage('onSubmit');
    else parent.postMessage('onSubmit', '*');
  });
</script>`);

export function surveyPage(look: PageAppearance) {
  const texts = look.russian ? TEXTS.ru : TEXTS.en;
  return page(
    look,
    texts.title,
    html`${STYLE}
      <form>
        <div class="marks">
          ${[1, 2, 3, 4, 5].map(
            (mark) =>
              html`<label><input type="radio" name="mark" value="${mark}" required /><span>${mark}</span></label>`,
          )}
        </div>
        <label>${texts.comment}<input name="comment" /></label>
        <button>${texts.send}</button>
      </form>
      ${SCRIPT}`,
  );
}

import { html, raw } from 'hono/html';
import { type PageAppearance, page } from '../page';

const TEXTS = {
  en: {
    title: 'Support',
    greeting: 'Hello! How can we help you?',
    answer: 'Thank you, we are looking into it.',
    write: 'Your message',
    send: 'Send',
  },
  ru: {
    title: 'Поддержка',
    greeting: 'Здравствуйте! Чем помочь?',
    answer: 'Спасибо, уже разбираемся.',
    write: 'Ваше сообщение',
    send: 'Отправить',
  },
};

const STYLE = raw(`<style>
  ul { display: grid; gap: 8px; margin: 0 0 24px; padding: 0; list-style: none; }
  li { justify-self: start; max-width: 80%; padding: 12px 16px; border-radius: 16px; background: var(--field); }
  li.own { justify-self: end; background: var(--accent); color: var(--on-accent); }
  li { overflow-wrap: anywhere; }
</style>`);

const SCRIPT = raw(`<script>
  const talk = document.querySelector('ul');
  const say = (text, isOwn) => {
    const line = document.createElement('li');
    line.textContent = text;
    if (isOwn) line.className = 'own';
    talk.append(line);
    line.scrollIntoView({ block: 'nearest' });
  };
  document.querySelector('form').addEventListener('submit', (event) => {
    event.preventDefault();
    const field = event.target.elements.message;
    say(field.value, true);
    field.value = '';
    setTimeout(() => say(talk.dataset.answer), 2000);
  });
</script>`);

/** The support chat. It sends the same answer to every message after two seconds. */
export function chatPage(look: PageAppearance) {
  const texts = look.russian ? TEXTS.ru : TEXTS.en;
  return page(
    look,
    texts.title,
    html`${STYLE}
      <ul role="log" data-answer="${texts.answer}"><li>${texts.greeting}</li></ul>
      <form>
        <label>${texts.write}<input name="message" required autocomplete="off" /></label>
        <button>${texts.send}</button>
      </form>
      ${SCRIPT}`,
  );
}

import { raw } from 'hono/html';

/**
 * The app shows these pages in a frame, where each page that is opened costs a press of the browser's Back. So they
 * replace each other, and forms are sent without leaving the page.
 */
export const PAGE_SCRIPT = raw(`<script>
  addEventListener('click', (event) => {
    const link = event.target.closest('a:not([target])');
    if (!link) return;
    event.preventDefault();
    location.replace(link.href);
  });
  addEventListener('submit', async (event) => {
    event.preventDefault();
    const button = event.target.querySelector('button');
    const body = new URLSearchParams(new FormData(event.target, event.submitter));
    button.disabled = true;
    try {
      const answer = await fetch(location.href, { method: 'POST', body, headers: { accept: 'application/json' } });
      const { address, page } = await answer.json();
      if (address) return location.replace(address);
      const main = new DOMParser().parseFromString(page, 'text/html').querySelector('main');
      document.querySelector('main').replaceWith(main);
      main.querySelector('[autofocus]')?.focus();
    } catch {
      button.disabled = false;
    }
  });
</script>`);

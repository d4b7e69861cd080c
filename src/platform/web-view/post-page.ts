import type { PostedForm } from './types';

const REFERENCES: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};
const escapeMarks = (text: string) => text.replace(/[&<>"']/g, (mark) => REFERENCES[mark] ?? mark);

/** Returns an HTML page that sends this form as soon as it has loaded. */
export const writePostPage = ({ action, fields }: PostedForm) => {
  const inputs = fields.map(
    ({ name, value }) => `<input type="hidden" name="${escapeMarks(name)}" value="${escapeMarks(value)}">`,
  );
  return `<!DOCTYPE html><html><head><meta charset="utf-8"></head><body><form id="form" method="POST" action="${escapeMarks(action)}" hidden>${inputs.join('')}</form><script>HTMLFormElement.prototype.submit.call(document.getElementById('form'));</script></body></html>`;
};

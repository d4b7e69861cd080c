import { randomInt } from 'node:crypto';
import { html } from 'hono/html';
import type { World } from '../../world';
import type { PageAppearance } from '../page';

const LIFETIME = 60_000;

/** Codes that a real server would send by SMS. The sandbox shows them on the page where the user must enter them. */
export class SmsCodes {
  private readonly sent = new Map<string, { code: string; expires: number }>();

  constructor(private readonly world: World) {}

  /** Returns the valid code for this phone number, or a new one if the last has expired. */
  codeFor(phone: string): string {
    const last = this.sent.get(phone);
    if (last && last.expires > this.world.now()) return last.code;
    const code = String(randomInt(1000, 10_000));
    this.sent.set(phone, { code, expires: this.world.now() + LIFETIME });
    return code;
  }

  /** Returns whether the user has typed the right SMS code. Each code works only once. */
  use(phone: string, typed: string): boolean {
    if (this.codeFor(phone) !== typed) return false;
    this.sent.delete(phone);
    return true;
  }
}

const TEXTS = {
  en: { sms: 'The SMS would say', code: 'Code from the SMS', wrong: 'This code is wrong or too old' },
  ru: { sms: 'В SMS пришло бы', code: 'Код из SMS', wrong: 'Код неверный или устарел' },
};

interface SmsState {
  sms: string;
  isWrong: boolean;
  /** True if the code was right, but the new password wasn't allowed. The user then needn't type the code again. */
  isFine?: boolean;
}

export function smsField(look: PageAppearance, { sms, isWrong, isFine = false }: SmsState) {
  const texts = look.russian ? TEXTS.ru : TEXTS.en;
  return html`<p>${texts.sms}: <output>${sms}</output></p>
    <label>
      ${texts.code}
      <input name="code" inputmode="numeric" autocomplete="one-time-code" required
        ${isFine ? 'data-kept' : 'autofocus'} />
    </label>
    ${isWrong ? html`<p class="wrong" role="alert">${texts.wrong}</p>` : ''}`;
}

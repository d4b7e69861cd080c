import type { Context } from 'hono';
import type { User } from '../../world';
import { isPassword } from '../authorization/passwords';
import { type Body, readBody, readText } from '../body';
import { type Router, requireUser, type Services } from '../context';
import { ApiError, invalidRequest } from '../errors';
import { readAppearance } from '../page-appearance';

const profileOf = (user: User) => ({
  id: user.id,
  login: user.login,
  phone: user.login,
  email: user.email,
  firstName: user.firstName,
  secondName: user.secondName,
  middleName: user.middleName,
  iddata: user.passportNumber,
  verification_status: user.verification,
  tag_codes: [],
  constraints: { withdrawalBlocked: false },
});

const settingsOf = ({ id, settings }: User) => ({ ...settings, clientId: id, userId: id });

const themes: readonly unknown[] = ['UNKNOWN', 'DARK', 'LIGHT'] satisfies User['settings']['layoutTheme'][];

/** Returns the token of a solved captcha. The header and the body must contain the same one. */
function readCaptcha(context: Context, body: Body): string {
  const header = context.req.header('x-captcha-data');
  try {
    const token = header && JSON.parse(header).response;
    return token === body.recaptchaToken && typeof token === 'string' ? token : '';
  } catch {
    return '';
  }
}

export function addProfile(routes: Router, { world, captcha }: Services): void {
  routes.get('/profiles/current', (context) => context.json(profileOf(requireUser(context))));

  routes.patch('/profiles/current', async (context) => {
    const user = requireUser(context);
    const body = await readBody(context);
    const text = (name: string) => readText(body, name) || undefined;
    const email = text('email');
    const passportNumber = text('iddata');
    if (email && world.users().some((other) => other !== user && other.email === email)) {
      const title = readAppearance(context).russian
        ? 'Этот e-mail уже занят'
        : 'This e-mail is already in use';
      throw new ApiError(400, 'MAIL_ALREADY_USE', title);
    }
    // Refuse passport numbers that begin with X, so that tests and developers can see a failed verification.
    if (passportNumber?.startsWith('X')) {
      throw new ApiError(400, 'VERIFICATION_ERROR', 'Verification failed', 'No such passport');
    }
    if (text('controlAnswer') && !text('controlQuestionId')) {
      throw new ApiError(400, 'CONTROL_QUESTION_NOT_FOUND', 'Control question not found');
    }
    Object.assign(user, {
      email: email ?? user.email,
      firstName: text('firstName') ?? user.firstName,
      secondName: text('secondName') ?? user.secondName,
      middleName: text('middleName') ?? user.middleName,
      passportNumber: passportNumber ?? user.passportNumber,
      verification: text('controlAnswer') ? 'VERIFIED' : 'PARTLY_VERIFIED',
    } satisfies Partial<User>);
    return context.json(profileOf(user));
  });

  routes.put('/profiles/current/password', async (context) => {
    const user = requireUser(context);
    const body = await readBody(context);
    if (!captcha.accept(readCaptcha(context, body))) {
      throw new ApiError(400, 'CAPTCHA_VERIFICATION_FAILED', 'Captcha verification failed');
    }
    if (body.oldPassword !== user.password) {
      throw new ApiError(400, 'INCORRECT_OLD_PASSWORD', 'Incorrect old password');
    }
    const { newPassword } = body;
    if (typeof newPassword !== 'string' || !isPassword(newPassword)) {
      throw invalidRequest('A password has at least 6 Latin letters, digits or signs');
    }
    user.password = newPassword;
    return context.body(null, 204);
  });

  routes.get('/captcha/providers', (context) => context.json({ items: [{ type: 'GOOGLE' }] }));

  routes.get('/profiles/current/settings', (context) => context.json(settingsOf(requireUser(context))));

  routes.patch('/profiles/current/settings', async (context) => {
    const user = requireUser(context);
    const body = await readBody(context);
    const settings: Record<string, unknown> = { ...user.settings };
    for (const [name, value] of Object.entries(body)) {
      const isValid = name === 'layoutTheme' ? themes.includes(value) : typeof value === 'boolean';
      if (!(name in settings) || !isValid) throw invalidRequest(`${name} can't be set to ${value}`);
      settings[name] = value;
    }
    Object.assign(user.settings, settings);
    return context.json(settingsOf(user));
  });
}

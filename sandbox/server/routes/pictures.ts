import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { type Context, Hono } from 'hono';
import { locales } from '../../world';
import type { Services } from '../context';
import { notFound } from '../errors';
import { banners, drawBanner } from '../pictures/banners';
import { drawCrestPng } from '../pictures/crest-png';
import { drawCrest } from '../pictures/crest-svg';
import { parseId } from '../query';

const respond = (context: Context, type: string, picture: string | Buffer) =>
  context.body(typeof picture === 'string' ? picture : new Uint8Array(picture), 200, {
    'content-type': type,
    'cache-control': 'public, max-age=3600',
  });

const pictureFolder = join(__dirname, '../../../src/assets/images/promotions');
const pngBanners = readdirSync(pictureFolder)
  .filter((name) => name.endsWith('.png'))
  .map((name) => readFileSync(join(pictureFolder, name)));

/** The app on phones can't show SVG images. Only browsers have a user agent that begins with this word. */
const isBrowser = (context: Context) => context.req.header('user-agent')?.startsWith('Mozilla') ?? false;

export const picturesRoutes = ({ world }: Services) =>
  new Hono()
    .get('/competitors/:file{.+\\.(svg|png)}', (context) => {
      const [name = '', format] = context.req.param('file').split('.');
      const competitor = world.competitor(parseId(name, 'competitor-id'));
      if (!competitor) throw notFound(`No competitor ${name}`);
      return format === 'png'
        ? respond(context, 'image/png', drawCrestPng(competitor))
        : respond(context, 'image/svg+xml', drawCrest(competitor));
    })
    .get('/banners/:file{.+\\.svg}', (context) => {
      const [, name, language] = /^(.+)-(\w+)\.svg$/.exec(context.req.param('file')) ?? [];
      const banner = banners.find((candidate) => candidate.name === name);
      const locale = locales.find((candidate) => candidate === language);
      if (!banner || !locale) throw notFound(`No banner ${context.req.param('file')}`);
      if (isBrowser(context)) return respond(context, 'image/svg+xml', drawBanner(banner, locale));
      return respond(context, 'image/png', pngBanners[banners.indexOf(banner) % pngBanners.length] as Buffer);
    });

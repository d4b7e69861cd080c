import { Hono } from 'hono';
import { notFound } from '../errors';
import { drawHead, drawPoster, filmPartAt, playlist } from '../film';

/** Serves one short film for all broadcasts. */
export const filmsRoutes = () =>
  new Hono()
    .get('/match.m3u8', (context) =>
      context.body(playlist, 200, { 'content-type': 'application/vnd.apple.mpegurl' }),
    )
    .get('/poster.png', (context) =>
      context.body(new Uint8Array(drawPoster()), 200, { 'content-type': 'image/png' }),
    )
    .get('/head.mp4', (context) =>
      context.body(new Uint8Array(drawHead()), 200, { 'content-type': 'video/mp4' }),
    )
    .get('/:file{part-\\d+\\.m4s}', (context) => {
      const part = filmPartAt(Number(context.req.param('file').match(/\d+/)?.[0]));
      if (!part) throw notFound('The film ends before that');
      return context.body(new Uint8Array(part), 200, { 'content-type': 'video/mp4' });
    });

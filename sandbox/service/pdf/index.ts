/*
 * Serves a world's published documents under `/pdf` by file name, and answers "not found" when
 * `readPdf` returns nothing.
 */
import { Hono } from 'hono';
import { type Env, feature } from '../feature';
import { readPdf } from './publishPdf';

const files = new Hono<Env>().get('/:file', (context) => {
  const bytes = readPdf(context.get('world'), context.req.param('file'));
  return bytes ? context.body(bytes, 200, { 'content-type': 'application/pdf' }) : context.notFound();
});

export default feature({ routes: { '/pdf': files } });

import { createHash } from 'node:crypto';
import { type World, worldPart } from '../World';
import type { PdfDocument } from './layOut';
import { writePdf } from './writePdf';

const documents = worldPart(() => new Map<string, PdfDocument>());

/** The address at which the world serves this document. The same content always has the same address. */
export function publishPdf(world: World, document: PdfDocument): string {
  const file = `${createHash('sha256').update(JSON.stringify(document)).digest('hex').slice(0, 24)}.pdf`;
  documents(world).set(file, structuredClone(document));
  return `${world.url}/pdf/${file}`;
}

export function readPdf(world: World, file: string) {
  const document = documents(world).get(file);
  return document && writePdf(document);
}

import adobeGb1 from 'pdfjs-dist/cmaps/Adobe-GB1-UCS2.bcmap?url';
import gbEuc from 'pdfjs-dist/cmaps/GB-EUC-H.bcmap?url';
import gbkEuc from 'pdfjs-dist/cmaps/GBK-EUC-H.bcmap?url';
import uniGbUcs2 from 'pdfjs-dist/cmaps/UniGB-UCS2-H.bcmap?url';
import uniGbUtf16 from 'pdfjs-dist/cmaps/UniGB-UTF16-H.bcmap?url';
// The legacy build also runs in the browsers of older phones.
import {
  GlobalWorkerOptions,
  getDocument,
  type PDFDocumentLoadingTask,
} from 'pdfjs-dist/legacy/build/pdf.mjs';
import worker from 'pdfjs-dist/legacy/build/pdf.worker.min.mjs?url';

const addresses = {
  'Adobe-GB1-UCS2.bcmap': adobeGb1,
  'GB-EUC-H.bcmap': gbEuc,
  'GBK-EUC-H.bcmap': gbkEuc,
  'UniGB-UCS2-H.bcmap': uniGbUcs2,
  'UniGB-UTF16-H.bcmap': uniGbUtf16,
};

async function readMap([name, url]: [string, string]): Promise<[string, ArrayBuffer]> {
  const response = await fetch(url);
  if (!response.ok) throw new Error(`${name}: HTTP ${response.status}`);
  return [name, await response.arrayBuffer()];
}

let opener: Promise<(data: ArrayBuffer) => PDFDocumentLoadingTask> | undefined;

/**
 * Resolves with the function that opens a document. Chinese text in a font that the document doesn't embed can't be
 * decoded without the character maps, so these load first: a document must not show without its words.
 */
export function loadOpener() {
  opener ??= Promise.all(Object.entries(addresses).map(readMap)).then(createOpener, (error) => {
    opener = undefined;
    throw error;
  });
  return opener;
}

function createOpener(entries: [string, ArrayBuffer][]) {
  const characterMaps = new Map(entries);
  /** The build renames its assets, so the library can't find them by folder and name. */
  class BundledData {
    async fetch({ filename }: { filename: string }) {
      const map = characterMaps.get(filename);
      if (!map) throw new Error(`${filename} is not bundled`);
      return new Uint8Array(map.slice(0));
    }
  }
  GlobalWorkerOptions.workerSrc = worker;
  return (data: ArrayBuffer) =>
    getDocument({ data, BinaryDataFactory: BundledData, useWorkerFetch: false, isEvalSupported: false });
}

import adobeGb1 from 'pdfjs-dist/cmaps/Adobe-GB1-UCS2.bcmap?url';
import gbEuc from 'pdfjs-dist/cmaps/GB-EUC-H.bcmap?url';
import gbkEuc from 'pdfjs-dist/cmaps/GBK-EUC-H.bcmap?url';
import uniGbUcs2 from 'pdfjs-dist/cmaps/UniGB-UCS2-H.bcmap?url';
import uniGbUtf16 from 'pdfjs-dist/cmaps/UniGB-UTF16-H.bcmap?url';
// The legacy build also runs in the browsers of older phones.
import { GlobalWorkerOptions, getDocument } from 'pdfjs-dist/legacy/build/pdf.mjs';
import worker from 'pdfjs-dist/legacy/build/pdf.worker.min.mjs?url';

/** Chinese text in a font that the document doesn't embed can't be decoded without these. */
const characterMaps: Record<string, string | undefined> = {
  'Adobe-GB1-UCS2.bcmap': adobeGb1,
  'GB-EUC-H.bcmap': gbEuc,
  'GBK-EUC-H.bcmap': gbkEuc,
  'UniGB-UCS2-H.bcmap': uniGbUcs2,
  'UniGB-UTF16-H.bcmap': uniGbUtf16,
};

/** The build renames its assets, so the library can't find them by folder and name. */
class BundledData {
  async fetch({ filename }: { filename: string }) {
    const url = characterMaps[filename];
    if (!url) throw new Error(`${filename} is not bundled`);
    return new Uint8Array(await (await fetch(url)).arrayBuffer());
  }
}

export function openPdf(data: ArrayBuffer) {
  GlobalWorkerOptions.workerSrc = worker;
  return getDocument({ data, BinaryDataFactory: BundledData, useWorkerFetch: false, isEvalSupported: false });
}

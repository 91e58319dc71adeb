/*
 * Writes a laid-out document as the bytes of a PDF file. `layOut` supplies the marks,
 * `operatorsOf` turns each into drawing operators, and `writePdf` wraps these in numbered objects
 * followed by the offset table. Objects refer to each other by number, so their order in the array
 * matters.
 */
import { layOut, type Mark, type PdfDocument, pageSize } from './layOut';

/** The standard Chinese font, which viewers replace with one of the device: nothing is embedded. */
const fontObjects = [
  '<< /Type /Font /Subtype /Type0 /BaseFont /STSong-Light /Encoding /UniGB-UCS2-H /DescendantFonts [4 0 R] >>',
  `<< /Type /Font /Subtype /CIDFontType0 /BaseFont /STSong-Light /FontDescriptor 5 0 R /DW 1000 /W [1 95 500]
/CIDSystemInfo << /Registry (Adobe) /Ordering (GB1) /Supplement 4 >> >>`,
  `<< /Type /FontDescriptor /FontName /STSong-Light /Flags 6 /FontBBox [-25 -254 1000 880]
/ItalicAngle 0 /Ascent 880 /Descent -120 /CapHeight 880 /StemV 93 >>`,
];
/**
 * Catalog, page tree and the three font objects take 1 to 5, so pages are 6, 8, 10 and each one's
 * content is the number after it.
 */
const FIRST_PAGE_OBJECT = 3 + fontObjects.length;

/** The encoding has two bytes for a character, and only the wide yuan sign. */
const hex = (text: string) =>
  [...text.replaceAll('¥', '￥')]
    .map((character) => (character.length > 1 ? '?' : character).charCodeAt(0).toString(16).padStart(4, '0'))
    .join('');

const numbers = (...values: number[]) => values.map((value) => value.toFixed(2)).join(' ');

function operatorsOf(mark: Mark): string {
  // PDF measures from the bottom left corner, marks from the top left.
  const y = pageSize.height - mark.y;
  if ('text' in mark) {
    // Mode 2 also strokes the outline of the letters, which makes them bold without a second font.
    const mode = mark.isBold ? 2 : 0;
    return `BT /F ${mark.size} Tf 0.3 w ${mode} Tr ${numbers(mark.x, y)} Td <${hex(mark.text)}> Tj ET`;
  }
  const box = numbers(mark.x, y - mark.height, mark.width, mark.height);
  // `q` and `Q` confine the greys and the line width to this box, so later text stays black.
  return `q 0.5 w 0.6 G 0.94 g ${box} re ${mark.isShaded ? 'B' : 'S'} Q`;
}

export function writePdf(document: PdfDocument): Uint8Array<ArrayBuffer> {
  const pages = layOut(document);
  const pageObject = (index: number) => FIRST_PAGE_OBJECT + 2 * index;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Count ${pages.length} /Kids [${pages.map((_, index) => `${pageObject(index)} 0 R`).join(' ')}]
/MediaBox [0 0 ${pageSize.width} ${pageSize.height}] /Resources << /Font << /F 3 0 R >> >> >>`,
    ...fontObjects,
    ...pages.flatMap((marks, index) => {
      const content = marks.map(operatorsOf).join('\n');
      return [
        `<< /Type /Page /Parent 2 0 R /Contents ${pageObject(index) + 1} 0 R >>`,
        `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
      ];
    }),
  ];

  // All of it is ASCII, so lengths are byte offsets.
  let file = '%PDF-1.4\n';
  let table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n`;
  for (const [index, object] of objects.entries()) {
    // The offset must be taken before the object is appended. Each entry is exactly 20 bytes,
    // including the space before the line break.
    table += `${String(file.length).padStart(10, '0')} 00000 n \n`;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
  }
  // `file` still excludes the table here, so its length is where the table starts.
  const trailer = `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  return new TextEncoder().encode(file + table + trailer);
}

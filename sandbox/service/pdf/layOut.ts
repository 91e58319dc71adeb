/**
 * Flows a document's blocks down pages of fixed size and returns, for each page, the marks to draw
 * with their positions. `layOut` feeds the title and then the blocks in order to one `Pages`
 * object, whose cursor `y` is shared by texts and table rows. Each line or row checks the room
 * left before it is added and opens a new page if it doesn't fit. The page footers come last,
 * because the total is known only then.
 */
export type PdfBlock =
  | string
  | { heading: string }
  /** The first row is the head, repeated on each page. `widths` are the columns' proportions. */
  | { table: (string | number)[][]; widths?: number[] }
  | { pageBreak: true };

export interface PdfDocument {
  title: string;
  /** A text is a paragraph. */
  blocks: PdfBlock[];
}

/** In points from the page's top left corner; a text's `y` is its baseline. */
export type Mark =
  | { text: string; x: number; y: number; size: number; isBold?: boolean }
  | { x: number; y: number; width: number; height: number; isShaded: boolean };

/** A5, which can be read on a phone without zooming. */
export const pageSize = { width: 420, height: 595 };
const MARGIN = 36;
const WIDTH = pageSize.width - 2 * MARGIN;
/**
 * Content ends at 547, which leaves room for the footer, whose baseline is at 571.
 */
const BOTTOM = pageSize.height - MARGIN - 12;
const cell = { size: 10, lineHeight: 14, padding: 4 };

/**
 * An estimate without font data: ASCII is half as wide as the size, anything else as wide as the
 * size. "A5纸" at size 10 gives 5 + 5 + 10 = 20.
 */
const widthOf = (text: string, size: number) =>
  [...text].reduce((sum, character) => sum + (character <= '~' ? size / 2 : size), 0);

/**
 * Each paragraph yields at least one line, so an empty one still takes up height.
 */
function wrap(text: string, size: number, width: number): string[] {
  return text.split('\n').flatMap((paragraph) => {
    const lines = [''];
    // Numbers and Latin words stay whole, and closing punctuation stays with what it follows.
    for (const piece of paragraph.match(/(?:[\w.,-]{1,12}|.)[，。、；：！？）》”]?/gu) ?? []) {
      const line = lines[lines.length - 1];
      // The check for a non-empty line keeps a piece wider than the column from leaving an empty
      // line before it.
      if (line && widthOf(line + piece, size) > width) lines.push(piece);
      else lines[lines.length - 1] += piece;
    }
    return lines;
  });
}

class Pages {
  readonly pages: Mark[][] = [[]];
  private y = MARGIN;

  breakPage() {
    this.pages.push([]);
    this.y = MARGIN;
  }

  text(text: string, size: number, { isBold = false, isCentered = false, keepFree = 0 } = {}) {
    for (const line of wrap(text, size, WIDTH)) {
      // A heading asks for 52 points more than its own line, so it doesn't end up alone at the
      // foot of a page.
      if (this.y + size * 1.6 + keepFree > BOTTOM) this.breakPage();
      const x = isCentered ? (pageSize.width - widthOf(line, size)) / 2 : MARGIN;
      this.add({ text: line, x, y: this.y + size * 1.15, size, isBold });
      this.y += size * 1.6;
    }
    this.y += size / 2;
  }

  table(rows: (string | number)[][], proportions = rows[0]?.map(() => 1) ?? []) {
    const total = proportions.reduce((sum, part) => sum + part, 0);
    // Proportions 1 and 3 share the 348 points as 87 and 261.
    const widths = proportions.map((part) => (WIDTH * part) / total);
    const wrapped = rows.map((row) =>
      widths.map((width, column) => wrap(String(row[column] ?? ''), cell.size, width - 2 * cell.padding)),
    );
    for (const [index, row] of wrapped.entries()) {
      // The head also needs room for the first data row, so the two stay together.
      const firstRowHeight = index === 0 && wrapped[1] ? heightOf(wrapped[1]) : 0;
      if (this.y + heightOf(row) + firstRowHeight > BOTTOM) {
        this.breakPage();
        // Only later rows need the head repeated; at index 0 the row about to be drawn is the head
        // itself.
        if (index > 0) this.row(wrapped[0], widths, true);
      }
      this.row(row, widths, index === 0);
    }
    this.y += 10;
  }

  private row(cells: string[][], widths: number[], isHead: boolean) {
    const height = heightOf(cells);
    let x = MARGIN;
    for (const [column, lines] of cells.entries()) {
      // The box goes in before its texts, since marks are painted in order and the shading would
      // cover them.
      this.add({ x, y: this.y, width: widths[column], height, isShaded: isHead });
      for (const [index, text] of lines.entries()) {
        const y = this.y + cell.padding + cell.size + index * cell.lineHeight;
        this.add({ text, x: x + cell.padding, y, size: cell.size, isBold: isHead });
      }
      x += widths[column];
    }
    this.y += height;
  }

  private add(mark: Mark) {
    this.pages[this.pages.length - 1].push(mark);
  }
}

const heightOf = (cells: string[][]) =>
  Math.max(...cells.map((lines) => lines.length)) * cell.lineHeight + 2 * cell.padding;

/** The marks of each page. */
export function layOut({ title, blocks }: PdfDocument): Mark[][] {
  const flow = new Pages();
  flow.text(title, 18, { isBold: true, isCentered: true });
  for (const block of blocks) {
    if (typeof block === 'string') flow.text(block, 12);
    else if ('heading' in block) flow.text(block.heading, 13, { isBold: true, keepFree: 52 });
    else if ('table' in block) flow.table(block.table, block.widths);
    else flow.breakPage();
  }
  return flow.pages.map((marks, index, { length }) => {
    const text = `第${index + 1}页 共${length}页`;
    return [...marks, { text, x: (pageSize.width - widthOf(text, 9)) / 2, y: pageSize.height - 24, size: 9 }];
  });
}

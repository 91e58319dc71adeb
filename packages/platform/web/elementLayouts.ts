import UIManager from 'react-native-web/dist/exports/UIManager/index.js';

type Report = (x: number, y: number, width: number, height: number, pageX: number, pageY: number) => void;

const measureOnPage = UIManager.measure as (node: HTMLElement, report: Report) => void;
const waiting: { node: HTMLElement; report: Report }[] = [];

/** Reads all layouts before the first report may change one. */
function reportLayouts(): void {
  const measured = waiting.splice(0).flatMap(({ node, report }) => {
    const { offsetParent, offsetLeft, offsetTop, offsetWidth, offsetHeight, parentElement: parent } = node;
    if (!parent || !node.isConnected) return [];
    // An offset counts from the next ancestor with a position, behind that one's border.
    const [left, top] =
      offsetParent === parent
        ? [parent.clientLeft, parent.clientTop]
        : [-parent.offsetLeft, -parent.offsetTop];
    return { report, layout: [offsetLeft + left, offsetTop + top, offsetWidth, offsetHeight] as const };
  });
  for (const { report, layout } of measured) (report as (...layout: readonly number[]) => void)(...layout);
}

/**
 * react-native-web sets a timer for each element with `onLayout`, which every picture has, and measures it up to the
 * top of the document. These callbacks take the layout within the parent only, so one timer serves all of them.
 */
function measure(node: HTMLElement, report: Report): void {
  if (report.length > 4) {
    measureOnPage(node, report);
    return;
  }
  if (!waiting.length) setTimeout(reportLayouts, 0);
  waiting.push({ node, report });
}

Object.assign(UIManager, { measure });

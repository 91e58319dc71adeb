import { buttonsBelowKeys, deafButtons, unreachableLists } from './outOfReach.mjs';
import { lostStyles } from './styles.mjs';

/** Reports what is wrong with the views as they stand. */
export function lookAtPage(engine) {
  const { report } = engine;
  engine.walk(({ node, x, y, width, height }) => {
    const place = engine.placeOf(node);
    for (const lost of lostStyles(engine.propsOf(node).style, node.props))
      report(`${node.view} loses ${lost}`, place);
    if ([x, y, width, height].some(Number.isNaN)) report(`${node.view} has the size NaN`, place);
    const uri = node.view === 'RCTImageView' && [node.props.source ?? node.props.src].flat()[0]?.uri;
    const frame = engine.layout.frame(node.tag);
    if (uri && (!frame.width || !frame.height)) report('an image without a size', place);
  });
  const unheard = engine.isAndroid
    ? {
        'is a list that no finger reaches': unreachableLists(engine),
        'lies below the keys of the phone': buttonsBelowKeys(engine),
      }
    : { 'hears no finger, as its invisible twin should': deafButtons(engine) };
  for (const [fault, nodes] of Object.entries(unheard))
    for (const node of nodes) report(`"${engine.nameOf(node).slice(0, 40)}" ${fault}`, engine.placeOf(node));
  if (engine.focused && engine.hasKeyboard) lookAtField(engine, engine.focused);
}

function lookAtField(engine, field) {
  const [, top, , height] = engine.rectOf(field);
  const hidden = Math.round(top + height - engine.keyboardTop);
  if (!height || hidden <= 0) return;
  const part = `${Math.min(hidden, Math.round(height))} of ${Math.round(height)} points`;
  engine.report(`the keyboard covers ${part} of the field "${engine.nameOf(field)}"`, engine.placeOf(field));
}

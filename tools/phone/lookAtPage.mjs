import { buttonsBelowKeys, deafButtons, unreachableLists } from './outOfReach.mjs';
import { lostStyles } from './styles.mjs';

/** Reports what is wrong with the views as they stand. */
export function lookAtPage(phone) {
  const { report } = phone;
  phone.walk(({ node, x, y, width, height }) => {
    const place = phone.placeOf(node);
    for (const lost of lostStyles(phone.propsOf(node).style, node.props))
      report(`${node.view} loses ${lost}`, place);
    if ([x, y, width, height].some(Number.isNaN)) report(`${node.view} has the size NaN`, place);
    const uri = node.view === 'RCTImageView' && [node.props.source ?? node.props.src].flat()[0]?.uri;
    const frame = phone.layout.frame(node.tag);
    if (uri && (!frame.width || !frame.height)) report('an image without a size', place);
  });
  const unheard = phone.isAndroid
    ? {
        'is a list that no finger reaches': unreachableLists(phone),
        'lies below the keys of the phone': buttonsBelowKeys(phone),
      }
    : { 'hears no finger, as its invisible twin should': deafButtons(phone) };
  for (const [fault, nodes] of Object.entries(unheard))
    for (const node of nodes) report(`"${phone.nameOf(node).slice(0, 40)}" ${fault}`, phone.placeOf(node));
  if (phone.focused && phone.hasKeyboard) lookAtField(phone, phone.focused);
}

function lookAtField(phone, field) {
  const [, top, , height] = phone.rectOf(field);
  const hidden = Math.round(top + height - phone.keyboardTop);
  if (!height || hidden <= 0) return;
  const part = `${Math.min(hidden, Math.round(height))} of ${Math.round(height)} points`;
  phone.report(`the keyboard covers ${part} of the field "${phone.nameOf(field)}"`, phone.placeOf(field));
}

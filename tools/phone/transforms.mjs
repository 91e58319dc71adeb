const lengthOf = (value, whole) => Number.parseFloat(value) * (/%$/.test(value) ? whole / 100 : 1);

/** How a view's own points lie in the view around it: each times the scale, plus x or y. */
export function placeIn({ x, y, width, height }, transform) {
  const place = { x: 0, y: 0, scaleX: 1, scaleY: 1 };
  for (const step of Array.isArray(transform) ? transform : []) {
    const { translateX = 0, translateY = 0, scale = 1, scaleX = scale, scaleY = scale } = step;
    place.x += place.scaleX * lengthOf(translateX, width);
    place.y += place.scaleY * lengthOf(translateY, height);
    place.scaleX *= scaleX;
    place.scaleY *= scaleY;
  }
  // A view grows, and turns over, about its middle.
  place.x += x + (width / 2) * (1 - place.scaleX);
  place.y += y + (height / 2) * (1 - place.scaleY);
  return place;
}

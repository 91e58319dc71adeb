/** The service draws its pictures as SVG. */
async function readSize(address) {
  if (!/^https?:/.test(address)) return { width: 300, height: 300 };
  const response = await fetch(address);
  if (!response.ok) throw new Error(`HTTP ${response.status}`);
  const [, width = 300, height = 300] =
    /<svg[^>]*?viewBox="\S+ \S+ ([\d.]+) ([\d.]+)"/.exec(await response.text()) ?? [];
  return { width: Number(width), height: Number(height) };
}

const sizes = new Map();

/** Each picture is read once, whichever page shows it. */
export function imageSize(address) {
  if (!sizes.has(address)) sizes.set(address, readSize(address));
  return sizes.get(address);
}

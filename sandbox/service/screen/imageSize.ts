/** Width and height from the header of a PNG or JPEG file; any other counts as square. */
export function imageSize(bytes: ArrayBuffer): { width: number; height: number } {
  const file = new DataView(bytes);
  if (file.byteLength > 24 && file.getUint32(0) === 0x89504e47) {
    return { width: file.getUint32(16), height: file.getUint32(20) };
  }
  for (let at = 2; at + 9 < file.byteLength && file.getUint8(at) === 0xff; at += 2 + file.getUint16(at + 2)) {
    const isFrameHeader = [0xc0, 0xc1, 0xc2].includes(file.getUint8(at + 1));
    if (isFrameHeader) return { width: file.getUint16(at + 7), height: file.getUint16(at + 5) };
  }
  return { width: 1000, height: 1000 };
}

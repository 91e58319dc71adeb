/** Maps the phones' font names to a local sans-serif font; the browser would otherwise fall back to serif. */
const local = (...names: string[]) => names.map((name) => `local("${name}")`).join(',');
const regular = local(
  'PingFangSC-Regular',
  'NotoSansCJKsc-Regular',
  'NotoSansSC-Regular',
  'Microsoft YaHei',
  'Roboto',
);
const bold = local(
  'PingFangSC-Semibold',
  'NotoSansCJKsc-Bold',
  'NotoSansSC-Bold',
  'Microsoft YaHei Bold',
  'Roboto-Bold',
);

const families = ['PingFangSC-Regular', 'PingFangSC-Medium', 'PingFangSC-Semibold', 'Roboto'];
// The first font that react-native-web asks for. Where it is missing, the browser would search the system for it and
// its successors, for each size anew.
if (!/Mac|iPhone|iPad|Win/.test(navigator.platform)) families.push('-apple-system');

for (const family of families) {
  document.fonts.add(new FontFace(family, regular, { weight: '100 500' }));
  document.fonts.add(new FontFace(family, bold, { weight: '600 900' }));
}

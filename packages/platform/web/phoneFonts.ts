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

for (const family of ['PingFangSC-Regular', 'PingFangSC-Medium', 'PingFangSC-Semibold', 'Roboto']) {
  document.fonts.add(new FontFace(family, regular, { weight: '100 500' }));
  document.fonts.add(new FontFace(family, bold, { weight: '600 900' }));
}

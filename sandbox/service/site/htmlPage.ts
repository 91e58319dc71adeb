export const escaped = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

const style = `
* { box-sizing: border-box; scrollbar-width: none; }
body { margin: 0; background: #fffaf2; color: #423f3d; font: 15px/1.7 "PingFang SC", "Noto Sans CJK SC", sans-serif; text-align: center; }
img { display: block; width: 100%; }
h1 { margin: 24px 20px 8px; font-size: 21px; line-height: 1.4; }
p { margin: 8px 24px; color: #7a6650; }
input, button, .button { display: block; width: calc(100% - 48px); height: 46px; margin: 12px 24px; padding: 0 18px; border: 0; border-radius: 23px; font: inherit; line-height: 46px; }
input { background: #fff; box-shadow: inset 0 0 0 1px #e6dccd; }
button, .button { background: #ed7100; color: #fff; font-weight: 600; text-decoration: none; }
button:disabled { opacity: 0.5; }
[hidden] { display: none; }`;

/** A small page that the service renders itself. `body` is HTML: escape what comes from outside. */
export const htmlPage = (title: string, body: string, ownStyle = '') => `<!doctype html>
<html lang="zh-CN">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escaped(title)}</title>
<style>${style}${ownStyle}</style>
</head>
<body>
${body}
</body>
</html>
`;

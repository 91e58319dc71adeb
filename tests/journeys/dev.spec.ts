/*
 * Starts the development server as a child process, reads its address from the collected output
 * and opens a page there. It then touches a service file, and the page must reload and show the
 * same form. The file's old times are put back at the end.
 */
import { type ChildProcess, spawn } from 'node:child_process';
import { statSync, utimesSync } from 'node:fs';
import { resolve } from 'node:path';
import { expect, test } from './journey';

const root = resolve(__dirname, '../..');
const serviceFile = resolve(root, 'sandbox/service/house/index.ts');
const { atime, mtime } = statSync(serviceFile);
let server: ChildProcess;
let output = '';

test.beforeAll(() => {
  // Port 0 lets the system choose a free port, so the address has to come from the output.
  server = spawn(process.execPath, ['tools/dev.mjs'], { cwd: root, env: { ...process.env, PORT: '0' } });
  for (const stream of [server.stdout, server.stderr]) {
    stream?.on('data', (text) => {
      output += text;
    });
  }
});
test.afterAll(() => {
  server.kill();
  utimesSync(serviceFile, atime, mtime);
});

test('the development server shows the phone, and its page again when the service has changed', async ({
  phone,
  page,
}) => {
  await expect.poll(() => output).toContain('runs at');
  await page.goto(`${/http:\S+/.exec(output)}/?open=rn://decoration/HousePropertyPage`);
  const app = phone.bundle('decoration');
  await app.tap(/添加/);
  await app.see('小区名称');

  // Listening starts before the file is touched, or a quick reload could go unnoticed.
  const hasReloaded = page.waitForEvent('domcontentloaded');
  utimesSync(serviceFile, atime, new Date());
  await hasReloaded;
  expect(output).toContain('The service has started anew');
  await app.see('小区名称');
});

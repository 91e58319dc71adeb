const { existsSync, readFileSync } = require('node:fs');
const { join } = require('node:path');

const file = join(__dirname, '..', 'settings.json');

/** What this installation's settings.json says; every build puts it into the client. */
exports.settings = existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : {};

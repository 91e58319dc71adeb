/** Builds the client for the browser into dist/web. */
import { build } from 'vite';

await build({ logLevel: 'warn' });

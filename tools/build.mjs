/** Builds the client for the browser into dist/web. */
import { build } from 'vite';
import { startChunks } from './startChunks.mjs';

const groups = await startChunks();
await build({ logLevel: 'warn', build: { rolldownOptions: { output: { codeSplitting: { groups } } } } });

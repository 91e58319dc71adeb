import { fileURLToPath } from 'node:url';
import { playwright } from '@vitest/browser-playwright';
import { defineConfig } from 'vitest/config';
import { directReact } from './tools/directReact.mjs';
import { findBrowser } from './tools/findBrowser.mjs';
import { keepModules } from './tools/keepModules.mjs';
import { settings } from './tools/settings.cjs';
import { preloadFirstScreens, runEarly } from './tools/startChunks.mjs';

const path = (relative: string) => fileURLToPath(new URL(relative, import.meta.url));
const extensions = ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.mjs', '.js', '.json'];
const scannedForTests = [
  'src/**/*.{ts,tsx}',
  'packages/**/*.web.{ts,tsx}',
  '{packages,sandbox,tools}/**/*.test.{ts,tsx}',
  'sandbox/host/*.html',
  '!**/*.native.{ts,tsx}',
  '!**/*.d.ts',
];

/** The libraries of the `.native` files don't run in a browser; these do as their native sources say. */
const nativeStandIns = {
  '@react-native-camera-roll/camera-roll': path('packages/platform/device/files/nativeAlbum.testing.ts'),
  'react-native-blob-util': path('packages/platform/device/files/nativeFiles.testing.ts'),
  'react-native-camera-kit': path('packages/platform/device/camera/nativeCamera.testing.tsx'),
  'react-native-nitro-sound': path('packages/platform/sound/nativeSound.testing.ts'),
  'react-native-pdf': path('packages/platform/pdf/nativePdf.testing.tsx'),
  'react-native-video': path('packages/platform/video/nativeVideo.testing.tsx'),
  'react-native-webview': path('packages/platform/device/web/nativeWebView.testing.tsx'),
};

const firstScreens = preloadFirstScreens();

export default defineConfig(({ mode }) => ({
  root: path('sandbox/host'),
  base: './',
  experimental: {
    // All pages lie beside the assets. By default each picture is a `new URL(…)`, and a bundle starts with hundreds.
    renderBuiltUrl: (file, { hostType }) =>
      hostType === 'js' && !/\.(js|css)$/.test(file) ? `./${file}` : undefined,
  },
  resolve: {
    extensions,
    alias: [
      { find: /^react-native$/, replacement: path('packages/platform/web/react-native.ts') },
      { find: /^@\//, replacement: path('src/') },
      { find: /^@sandbox\//, replacement: path('sandbox/') },
    ],
  },
  define: {
    __DEV__: JSON.stringify(mode !== 'production'),
    __KELVRA_SETTINGS__: JSON.stringify(settings),
    global: 'globalThis',
  },
  optimizeDeps: {
    // A library that Vite discovers during a run reloads the page and fails the tests on it. Vitest scans only
    // the files it is about to run, and not even those once a smaller run has filled the cache.
    entries: mode === 'test' ? scannedForTests : undefined,
    rolldownOptions: {
      resolve: { extensions },
      plugins: [
        {
          // The development server bundles libraries once and keeps them: with our own toolkit module in
          // there, a page would hold a second, outdated copy of it.
          name: 'plain-toolkit-for-libraries',
          resolveId(id, importer) {
            const isLibrary = importer?.includes('node_modules');
            return isLibrary && id === 'react-native' ? this.resolve('react-native-web', importer) : null;
          },
        },
      ],
    },
  },
  plugins: [firstScreens.plugin, runEarly(['loadBundle', 'toolkit']), directReact(), keepModules()],
  build: {
    outDir: path('dist/web'),
    emptyOutDir: true,
    manifest: true,
    // Inlined, a folder's pictures would be part of the script of every page that shows one of them.
    assetsInlineLimit: 0,
    modulePreload: {
      polyfill: false,
      // A route table would otherwise carry a list of files for each of its screens.
      resolveDependencies(file, files, { hostId, hostType }) {
        if (hostId.includes('/loadBundle-')) return [...new Set([...files, ...firstScreens.filesFor(file)])];
        // The page's own script asks for the largest file soon enough. Compiled from the start, it would delay
        // react-native-web, which runs before it.
        return hostType === 'html' ? files.filter((name) => !name.includes('/shell-')) : [];
      },
    },
    target: 'es2022',
    chunkSizeWarningLimit: 4000,
    rolldownOptions: {
      input: ['index', 'bundle', 'web', 'bench'].map((page) => path(`sandbox/host/${page}.html`)),
      output: {
        codeSplitting: {
          // What every bundle starts with; `tools/build.mjs` adds the rest of it. Left alone, it falls into some forty
          // files, since no two pages need quite the same.
          groups: [
            { name: 'preload', test: /preload-helper/, priority: 6 },
            { name: 'loadBundle', test: /\/loadBundle/, priority: 5 },
            { name: 'webPhone', test: /\/(phoneFonts|dragWithMouse)/, priority: 5 },
            { name: 'toolkit', test: /react-native-web\/dist\/exports\/(AppRegistry|Text)\//, priority: 4 },
          ],
        },
      },
      onLog(level, log, report) {
        // Libraries say "use client", and look for parts that only older phones have.
        const isHarmless = ['MODULE_LEVEL_DIRECTIVE', 'IMPORT_IS_UNDEFINED'].includes(log.code ?? '');
        if (!isHarmless || !log.id?.includes('node_modules')) report(level, log);
      },
    },
  },
  test: {
    root: path('.'),
    alias: nativeStandIns,
    globalSetup: path('sandbox/testing/globalSetup.ts'),
    setupFiles: path('sandbox/testing/setup.ts'),
    silent: 'passed-only',
    // Long enough for `eventually` to say what it waited for in vain.
    testTimeout: 90_000,
    expect: { poll: { timeout: 30_000 } },
    include: ['{src,packages,sandbox,tools}/**/*.test.{ts,tsx}'],
    browser: {
      enabled: true,
      headless: true,
      screenshotFailures: false,
      provider: playwright({ launchOptions: { executablePath: findBrowser() } }),
      instances: [{ browser: 'chromium', viewport: { width: 375, height: 812 } }],
    },
  },
}));

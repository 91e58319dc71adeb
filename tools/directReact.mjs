/**
 * React comes as CommonJS, whose exports a bundle reads through getters, at each element that it creates. With this
 * plugin it imports them from modules that hold them as constants.
 */
import { createRequire } from 'node:module';

const prefix = '\0direct-';
const libraries = ['react', 'react/jsx-runtime'];
const require = createRequire(import.meta.url);

export const directReact = () => ({
  name: 'direct-react',
  apply: 'build',
  enforce: 'pre',
  resolveId(id, importer, { kind }) {
    const isForBundles = libraries.includes(id) && kind !== 'require-call' && !importer?.startsWith(prefix);
    return isForBundles ? prefix + id : null;
  },
  load(id) {
    if (!id.startsWith(prefix)) return null;
    const name = id.slice(prefix.length);
    return `import library from '${name}';
      export default library;
      export const { ${Object.keys(require(name)).join(', ')} } = library;`;
  },
});

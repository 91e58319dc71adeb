import StyleSheet from 'react-native-web/dist/exports/StyleSheet/index.js';

type Styles = Record<string, object>;
const createNow = StyleSheet.create as (styles: Styles) => Styles;

/**
 * The toolkit writes the rules of all styles into the page while modules load, and a first page uses few of
 * them. Here a style waits for its first use.
 */
function create(styles: Styles): Styles {
  const entries = Object.keys(styles).map((name) => {
    let style: object | undefined;
    const get = () => {
      style ??= createNow({ [name]: styles[name] })[name];
      return style;
    };
    return [name, { get, enumerable: true }];
  });
  return Object.defineProperties({}, Object.fromEntries(entries));
}

Object.assign(StyleSheet, { create });

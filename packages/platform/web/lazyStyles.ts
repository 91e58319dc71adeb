import StyleSheet from 'react-native-web/dist/exports/StyleSheet/index.js';

type Styles = Record<string, object>;
const createNow = StyleSheet.create as (styles: Styles) => Styles;

/**
 * react-native-web inserts the CSS of all styles while modules load, though a first page uses few. Here a style is
 * created on first use.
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

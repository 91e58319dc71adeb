import { StyleSheet as ToolkitStyleSheet } from 'react-native-web';

type Styles = Record<string, object>;

/**
 * Writes the rules of a style into the page when the style is first used. The toolkit would write those of
 * every loaded module, and a first page uses few of them.
 */
function create(styles: Styles): Styles {
  const entries = Object.keys(styles).map((name) => {
    let style: object | undefined;
    const get = () => {
      style ??= ToolkitStyleSheet.create<Styles>({ [name]: styles[name] })[name];
      return style;
    };
    return [name, { get, enumerable: true }];
  });
  return Object.defineProperties({}, Object.fromEntries(entries));
}

export const StyleSheet = { ...ToolkitStyleSheet, create };

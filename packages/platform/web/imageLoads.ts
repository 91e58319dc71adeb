import ImageLoader from 'react-native-web/dist/modules/ImageLoader/index.js';

/**
 * react-native-web renders a picture three times: before, during and after its download. Only an image with a
 * `defaultSource` would look different, and the client has none: `Picture` shows the placeholder itself.
 */
Object.assign(ImageLoader, { has: () => true });

/*
 * Sets the bundle name to `home` as a side effect of being imported.
 */
import { setBundleName } from '@kelvra/platform';

setBundleName('home');

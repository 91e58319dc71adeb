/*
 * Sets the bundle name to 'decoration' as a side effect of being imported.
 */
import { setBundleName } from '@kelvra/platform';

setBundleName('decoration');

import { setBundleName } from '@kelvra/platform';

setBundleName('screen');

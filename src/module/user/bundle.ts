import { setBundleName } from '@kelvra/platform';

setBundleName('user');

import { setBundleName } from '@kelvra/platform';

setBundleName('mall');

import { setBundleName } from '@kelvra/platform';

setBundleName('im');

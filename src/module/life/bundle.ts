import { setBundleName } from '@kelvra/platform';

setBundleName('life');

import { buildAllBundles, buildPhone } from '../../tools/phone/buildPhones.mjs';
import { startService } from '../../tools/service.mjs';

/** What all phones of a run share. */
export default async function setup() {
  await buildAllBundles('tests/phone/planted');
  process.env.KELVRA_PHONE = await buildPhone('openPhone');
  const service = await startService({ port: 0 });
  process.env.KELVRA_SERVICE = service.url;
  return service.close;
}

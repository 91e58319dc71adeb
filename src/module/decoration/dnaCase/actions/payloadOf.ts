import type { Call } from '@/services';

/** The payload of a call whose failure counts as an empty response. */
export async function payloadOf<Params, Payload>(
  call: Call<Params, Payload>,
  params: NoInfer<Params>,
): Promise<Payload | undefined> {
  const { code, obj } = await call.send(params);
  return code === 1 ? (obj ?? undefined) : undefined;
}

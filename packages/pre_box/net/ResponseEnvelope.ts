/** What the service answers to every call. */
export interface ResponseEnvelope<Payload = unknown> {
  /**
   * 1 success, 102697 log-in expired, 102698 update required, any other a business error that `ext.msg`
   * explains; -1 is made by the client when there is no answer to hand over.
   */
  code: number;
  /** The message box's answers count only when this is true as well. */
  success?: boolean;
  obj?: Payload;
  ext?: { msg?: string; awardIntegral?: number; taskName?: string } | null;
  /** With -1: what went wrong. */
  error?: unknown;
}

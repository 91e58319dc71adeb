/** The envelope of every response. */
export interface ResponseEnvelope<Payload = unknown> {
  /**
   * 1 success, 102697 log-in expired, 102698 update required, any other a business error that `ext.msg` explains;
   * -1 is made by the client when there is no usable response.
   */
  code: number;
  /** The message box's responses count only when this is true as well. */
  success?: boolean;
  obj?: Payload;
  ext?: { msg?: string; awardIntegral?: number; taskName?: string } | null;
  /** With -1: what went wrong. */
  error?: unknown;
}

/**
 * Ids come as numbers from the service and as strings from route URLs. An id that can exceed 2^53
 * (`solutionVersionId`) is declared `string` instead and never converted to a number.
 */
export type Id = number | string;

const query = /((?::\/|^)\/[^\s?]*)\?.*/gs;

/** Strips query strings from the URLs in a crash report: some carry the user's token. */
export const withoutQueries = <Report>(report: Report): Report =>
  JSON.parse(JSON.stringify(report), (_, value) =>
    typeof value === 'string' ? value.replace(query, '$1') : value,
  );

const query = /((?::\/|^)\/[^\s?]*)\?.*/gs;

/** A crash report without what stands behind the "?" of addresses: some carry the person's token. */
export const withoutQueries = <Report>(report: Report): Report =>
  JSON.parse(JSON.stringify(report), (_, value) =>
    typeof value === 'string' ? value.replace(query, '$1') : value,
  );

/** The console holds requests and their answers, and the labels of pressed buttons name goods and people. */
export const recorded = { console: false, dom: false };

const query = /((?::\/|^)\/[^\s?]*)\?.*/gs;
/** The browser quotes what it could not parse. */
const unreadableJson = /".*"(?= is not valid JSON)/gs;
/** Safari quotes a word of it. */
const unreadableWord = /(JSON Parse error: [^"]*)".*"/gs;

/** Some addresses carry the user's token in their query. */
const withoutQueries = <Part>(part: Part): Part =>
  JSON.parse(JSON.stringify(part), (_, value) =>
    typeof value === 'string'
      ? value.replace(query, '$1').replace(unreadableJson, 'the text').replace(unreadableWord, '$1the text')
      : value,
  );

/** Keeps what tells of the failure. `extra` holds the fields of a thrown object, such as the service's response. */
export const filters = {
  beforeBreadcrumb: withoutQueries,
  beforeSend: <Report extends { user?: { id?: string | number } }>(report: Report): Report =>
    withoutQueries({ ...report, extra: undefined, user: report.user && { id: report.user.id } }),
};

/** What is wrong with the calls of native modules. */
export const kindOf = (value) =>
  value === null ? 'null' : Array.isArray(value) ? 'array' : Number.isNaN(value) ? 'NaN' : typeof value;

const fits = (value, types) =>
  types.some((type) => {
    if (type === 'any' || type === JSON.stringify(value)) return true;
    return type === kindOf(value) || (type === 'object' && Array.isArray(value));
  });

function unusable(value, place) {
  if (!value || typeof value !== 'object') return [];
  return Object.entries(value).flatMap(([key, part]) => {
    if (typeof part === 'function') return [`${place}.${key} is a function`];
    if (typeof part === 'number' && !Number.isFinite(part)) return [`${place}.${key} is ${part}`];
    return unusable(part, `${place}.${key}`);
  });
}

/** What is wrong with the arguments of a call. An iPhone lets a library leave some out. */
export function callFaults({ params }, args, mayLack = false) {
  const needed = params.filter(({ isOptional, isRest }) => !isOptional && !isRest).length;
  const most = params.at(-1)?.isRest ? Infinity : params.length;
  const faults = [];
  if ((args.length < needed && !mayLack) || args.length > most)
    faults.push(`${args.length} arguments instead of ${params.length}`);
  args.forEach((value, index) => {
    const { name = index, types = ['any'], isOptional, isRest } = params[index] ?? {};
    if (!isRest && !(isOptional && value === undefined) && !fits(value, types)) {
      faults.push(`${name} is ${kindOf(value)}, not ${types.join(' or ')}`);
    }
    faults.push(...unusable(value, name));
  });
  return faults;
}

/**
 * Android declares one number and one type of arguments for an operation, and throws at any other call; only objects
 * may be null (convertJSIArgsToJNIArgs in JavaTurboModule.cpp).
 */
export function variations(signatures) {
  const counts = new Set(signatures.map((kinds) => kinds.length));
  if (counts.size > 1) return [`${[...counts].sort().join(' or ')} arguments`];
  return (signatures[0] ?? []).flatMap((_, index) => {
    const kinds = new Set(signatures.map((all) => all[index].replace('undefined', 'null')));
    if (!kinds.has('number') && !kinds.has('boolean')) kinds.delete('null');
    return kinds.size > 1 ? [`argument ${index + 1} is ${[...kinds].sort().join(' or ')}`] : [];
  });
}

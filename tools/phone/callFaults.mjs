const kindOf = (value) =>
  value === null ? 'null' : Array.isArray(value) ? 'array' : Number.isNaN(value) ? 'NaN' : typeof value;

const fits = (value, types) =>
  types.some((type) => type === 'any' || type === kindOf(value) || type === JSON.stringify(value));

/** Android puts null for a function (JSIDynamic.cpp); an iPhone takes it (RCTTurboModule.mm). */
function unusable(value, place, isAndroid) {
  if (!value || typeof value !== 'object') return [];
  return Object.entries(value).flatMap(([key, part]) => {
    if (typeof part === 'function') return isAndroid ? [`${place}.${key} is a function`] : [];
    if (typeof part === 'number' && !Number.isFinite(part)) return [`${place}.${key} is ${part}`];
    return unusable(part, `${place}.${key}`, isAndroid);
  });
}

/** What is wrong with the arguments of a call. An iPhone lets a library leave some out. */
export function callFaults({ params }, args, isAndroid) {
  const faults = [];
  if ((args.length < params.length && isAndroid) || args.length > params.length)
    faults.push(`${args.length} arguments instead of ${params.length}`);
  args.forEach((value, index) => {
    const { name = index, types = ['any'] } = params[index] ?? {};
    if (!fits(value, types)) faults.push(`${name} is ${kindOf(value)}, not ${types.join(' or ')}`);
    faults.push(...unusable(value, name, isAndroid));
  });
  return faults;
}

import { parse } from '@babel/parser';

/** Calls that run what they get later: a function, or the functions among their options. */
const laterCalls = /^(then|catch|finally|setTimeout|after|useMessage|useEvent)$/;
const laterOptions = /^(write|run|hearMessages|hearEvents)$/;

const isFunction = ({ type }) => /^(Arrow)?Function(Expression|Declaration)$/.test(type);
const partsOf = (node) =>
  Object.values(node)
    .flat()
    .filter((value) => typeof value?.type === 'string');

/** The names that a parameter or the left side of a declaration binds. */
const boundNames = (pattern) =>
  pattern.type === 'Identifier'
    ? [pattern.name]
    : [pattern.value ?? pattern.left ?? partsOf(pattern)].flat().flatMap(boundNames);

const declaredNames = (node) => [
  ...(node.type === 'VariableDeclarator' ? boundNames(node.id) : []),
  ...partsOf(node).flatMap((part) => (isFunction(part) ? [] : declaredNames(part))),
];

/** What a function reads of the names outside it. `time` is "now", "later", or "any" for what a press may call. */
function readFunction({ params, body }, time) {
  const own = new Set([...params.flatMap(boundNames), ...declaredNames(body)]);
  return readNames(body, { time }).filter(({ name }) => !own.has(name));
}

/** The names that code reads, each with the members that it takes of it. What follows an `await` runs later. */
function readNames(node, run, members = []) {
  const { type, callee, object, property } = node;
  const read = (part) => readNames(part, run);
  const readKept = (part) => (isFunction(part) ? readFunction(part, 'later') : read(part));

  if (type === 'Identifier') return [{ name: node.name, members, time: run.time }];
  if (isFunction(node)) return readFunction(node, run.time === 'later' ? 'later' : 'any');
  if (type.startsWith('TS')) return node.expression ? readNames(node.expression, run, members) : [];
  if (type === 'Property' || type === 'MethodDefinition') return read(node.value);
  if (type === 'MemberExpression') {
    const index = node.computed ? read(property) : [];
    return [...readNames(object, run, [property.name, ...members]), ...index];
  }
  if (type === 'CallExpression') {
    const name = callee.property?.name ?? callee.name;
    const given = node.arguments.flatMap((argument) => {
      if (laterCalls.test(name)) return readKept(argument);
      const options = laterOptions.test(name) && argument.properties;
      return options
        ? options.flatMap((option) => readKept(option.value ?? option.argument))
        : read(argument);
    });
    return [...readNames(callee, run, members), ...given];
  }
  const names = partsOf(node).flatMap(read);
  if (type === 'AwaitExpression') run.time = 'later';
  return names;
}

/** The constants and functions of a module, each with the names that it reads at once. */
const declarationsOf = ({ body }) =>
  body
    .map((statement) => statement.declaration ?? statement)
    .flatMap((statement) => statement.declarations ?? statement)
    .filter(({ id, init, body }) => id && (init ?? body))
    .map(({ id, init, ...declared }) => {
      const code = init ?? declared;
      const reads = isFunction(code) ? readFunction(code, 'now') : readNames(code, { time: 'now' });
      return { names: boundNames(id), reads: reads.filter(({ time }) => time === 'now') };
    });

/**
 * `store` is the visit in front, whichever that is at each call. Finds where code reads it later, when another visit
 * may have opened: `store` itself, or what a module makes of it.
 */
export function findLateStores(files) {
  const shared = new Set(
    [...files.values()].flatMap(({ text }) =>
      [...text.matchAll(/^addSharedModel\(\{ (\w+) \}\)/gm)].map(([, name]) => name),
    ),
  );
  const inspected = new Map();

  /** `front` holds a module's names for the visit in front, `late` what reads one of them too late. */
  function inspect(path) {
    const result = inspected.get(path) ?? { front: new Set(), late: [] };
    if (inspected.has(path)) return result;
    inspected.set(path, result);
    const { front } = result;
    const { text, imports } = files.get(path);
    if (/^src\/module\/\w+\/store\.ts$/.test(path)) {
      if (!text.includes('addSharedModel: addModel')) front.add('store');
      return result;
    }
    const offers = new Map(
      imports
        .filter(({ kind }) => kind === 'value')
        .map(({ name, targets }) => [name, targets.flatMap((target) => [...inspect(target).front])]),
    );
    if (![...offers.values()].some(({ length }) => length)) return result;

    const plugins = ['estree', 'typescript', ...(path.endsWith('x') ? ['jsx'] : [])];
    const module = parse(text, { sourceType: 'module', plugins }).program;
    const isFront = ({ name, members }) => front.has(name) && !members.some((member) => shared.has(member));
    for (const { source, specifiers = [] } of module.body)
      for (const { imported, local } of specifiers)
        if (offers.get(source?.value)?.includes(imported?.name)) front.add(local.name);
    for (const { names, reads } of declarationsOf(module))
      if (reads.some(isFront)) for (const name of names) if (!shared.has(name)) front.add(name);
    result.late = readNames(module, { time: 'now' }).filter((read) => read.time === 'later' && isFront(read));
    return result;
  }

  return [...files.keys()].flatMap((path) =>
    inspect(path).late.map(({ name, members }) => ({ path, use: [name, ...members].join('.') })),
  );
}

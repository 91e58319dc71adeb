/** What native modules take: the host's as the project declares them, the others as their libraries do. */
import { existsSync, readFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { parse } from '@babel/parser';
import codegen from '@react-native/codegen/lib/cli/combine/combine-js-to-schema.js';

const root = resolve(import.meta.dirname, '../..');

const simpleTypes = {
  TSStringKeyword: 'string',
  TSNumberKeyword: 'number',
  TSBooleanKeyword: 'boolean',
  TSNullKeyword: 'null',
  TSUndefinedKeyword: 'undefined',
  TSUnknownKeyword: 'any',
  TSFunctionType: 'function',
  StringTypeAnnotation: 'string',
  NumberTypeAnnotation: 'number',
  DoubleTypeAnnotation: 'number',
  FloatTypeAnnotation: 'number',
  Int32TypeAnnotation: 'number',
  ReservedTypeAnnotation: 'number',
  BooleanTypeAnnotation: 'boolean',
  FunctionTypeAnnotation: 'function',
  MixedTypeAnnotation: 'any',
  EnumDeclaration: 'any',
};

/** Names of kinds, and literals as JSON. */
function typesOf(type) {
  if (type.type === 'TSParenthesizedType') return typesOf(type.typeAnnotation);
  if (type.types) return type.types.flatMap(typesOf);
  if (type.type === 'NullableTypeAnnotation') return ['null', 'undefined', ...typesOf(type.typeAnnotation)];
  if (type.type === 'TSLiteralType') return [JSON.stringify(type.literal.value)];
  if (type.type === 'StringLiteralTypeAnnotation') return [JSON.stringify(type.value)];
  if (['Answer', 'Done'].includes(type.typeName?.name)) return ['function'];
  return [simpleTypes[type.type] ?? 'object'];
}

/** By module and operation of the host. Everything that knows how these are declared is here. */
function hostCalls() {
  const text = readFileSync(join(root, 'packages/platform/host/modules.ts'), 'utf8');
  const { program } = parse(text, { sourceType: 'module', plugins: ['typescript'] });
  const interfaces = Object.fromEntries(
    program.body
      .map((statement) => statement.declaration ?? statement)
      .filter(({ type }) => type === 'TSInterfaceDeclaration')
      .map(({ id, body }) => [id.name, body.body]),
  );
  const membersOf = ({ members, typeName, typeParameters, typeArguments = typeParameters }) =>
    members ?? interfaces[typeName?.name] ?? (typeArguments ? membersOf(typeArguments.params[0]) : []);
  const paramOf = (param) => ({
    name: param.name ?? '...',
    isOptional: Boolean(param.optional),
    isRest: param.type === 'RestElement',
    types: param.typeAnnotation ? typesOf(param.typeAnnotation.typeAnnotation) : ['any'],
  });
  return Object.fromEntries(
    interfaces.HostModules.map(({ key, typeAnnotation }) => [
      key.name,
      Object.fromEntries(
        membersOf(typeAnnotation.typeAnnotation)
          .filter(({ type }) => type === 'TSMethodSignature')
          .map((member) => [member.key.name, { params: (member.params ?? member.parameters).map(paramOf) }]),
      ),
    ]),
  );
}

/** A phone takes nothing for all but numbers and booleans. */
const withNothing = (types, isOptional) =>
  isOptional || !/number|boolean/.test(types) ? [...types, 'null', 'undefined'] : types;

function libraryCalls(os) {
  const { dependencies } = JSON.parse(readFileSync(join(root, 'package.json'), 'utf8'));
  const folders = Object.keys(dependencies)
    .map((name) => join(root, 'node_modules', name))
    .flatMap((folder) => {
      const { jsSrcsDir } =
        JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8')).codegenConfig ?? {};
      return jsSrcsDir ? [join(folder, jsSrcsDir)] : [];
    });
  folders.push(join(root, 'node_modules/react-native/src/private/specs_DEPRECATED/modules'));
  const { modules } = codegen.combineSchemasInFileList(folders.filter(existsSync), os, null);
  const functionOf = ({ typeAnnotation }) => typeAnnotation.typeAnnotation ?? typeAnnotation;
  const otherPhone = os === 'android' ? /IOS$/ : /Android$/;
  return Object.fromEntries(
    Object.entries(modules)
      .filter(([file, { type }]) => type === 'NativeModule' && !otherPhone.test(file))
      .map(([, { moduleName, spec }]) => [
        moduleName,
        Object.fromEntries(
          spec.methods.map((method) => [
            method.name,
            {
              returns: functionOf(method).returnTypeAnnotation.type.replace('TypeAnnotation', ''),
              params: functionOf(method).params.map(({ name, optional, typeAnnotation }) => ({
                name,
                types: withNothing(typesOf(typeAnnotation), optional),
              })),
            },
          ]),
        ),
      ]),
  );
}

export const declaredCalls = (os) => ({ host: hostCalls(), library: libraryCalls(os) });

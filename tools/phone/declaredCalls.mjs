/** What the native modules of React Native and of the libraries take, as their code for the phones is made from it. */
import { existsSync, readFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import codegen from '@react-native/codegen/lib/cli/combine/combine-js-to-schema.js';

const root = resolve(import.meta.dirname, '../..');

const simpleTypes = {
  StringTypeAnnotation: 'string',
  NumberTypeAnnotation: 'number',
  DoubleTypeAnnotation: 'number',
  FloatTypeAnnotation: 'number',
  Int32TypeAnnotation: 'number',
  ReservedTypeAnnotation: 'number',
  BooleanTypeAnnotation: 'boolean',
  FunctionTypeAnnotation: 'function',
  ArrayTypeAnnotation: 'array',
  MixedTypeAnnotation: 'any',
  EnumDeclaration: 'any',
};

/** Names of kinds, and literals as JSON. */
function typesOf(type) {
  if (type.types) return type.types.flatMap(typesOf);
  if (type.type === 'NullableTypeAnnotation') return ['null', 'undefined', ...typesOf(type.typeAnnotation)];
  if (type.type === 'StringLiteralTypeAnnotation') return [JSON.stringify(type.value)];
  return [simpleTypes[type.type] ?? 'object'];
}

/** A phone takes nothing for all but numbers and booleans. */
const withNothing = (types, isOptional) =>
  isOptional || !/number|boolean/.test(types) ? [...types, 'null', 'undefined'] : types;

/** By module and operation. */
export function declaredCalls(os) {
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

import type { Call as Declaration, Path } from '@/services/request/Call';
import type { BaseRequest } from '@/services/session/baseRequest';
import type { Body, Call, Handler, Reply } from './endpoint';

type DeclarationsIn<Owner> = Owner extends Declaration ? Owner : Extract<Owner[keyof Owner], Declaration>;
type Declarations = DeclarationsIn<ServiceCalls[keyof ServiceCalls]>;
type TypesByPath = { [Declared in Declarations as Declared['path']]: NonNullable<Declared['types']> };

/** A path that the client declares a call for. */
export type DeclaredPath = keyof TypesByPath;

/** Fields may be undefined where the client allows it, but must be named: so a renamed one is noticed. */
type Named<Value> = Value extends readonly unknown[]
  ? Value
  : Value extends object
    ? { [Field in keyof Required<Value>]: Value[Field] }
    : Value;

/** What satisfies every declaration of a path. */
type Common<Types, Key extends keyof Types> = (
  Types extends unknown
    ? (value: Named<Types[Key]>) => void
    : never
) extends (value: infer All) => void
  ? All
  : never;

type FieldsOf<Types> = Types extends { params: (params: infer Params) => void } ? KeysOf<Params> : never;
type KeysOf<Params> = Params extends object ? keyof Params & string : never;

export type BodyOf<P extends DeclaredPath> = Body<FieldsOf<TypesByPath[P]> | keyof BaseRequest>;
export type PayloadOf<P extends DeclaredPath> = Common<TypesByPath[P], 'payload'>;
export type BesideOf<P extends DeclaredPath> = Common<TypesByPath[P], 'beside'>;

type Result<Payload, Beside> = unknown extends Beside
  ? Payload | Reply<{ obj?: Payload }>
  : Reply<{ obj?: Payload } & Beside>;

/** Handlers by path, checked against the client's declarations (`ServiceCalls`). */
export type Handlers = {
  [P in DeclaredPath]?: (body: BodyOf<P>, call: Call) => Result<PayloadOf<P>, BesideOf<P>>;
};

/** For paths that no bundle declares: the host's own requests, and URLs that the service hands out. */
export type UndeclaredHandlers = Record<Path, Handler> & {
  [P in DeclaredPath]?: 'The client declares this path: move its handler to a table of the type Handlers';
};

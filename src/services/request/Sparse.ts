/** A payload as the service may send it: any field, at any depth, can be missing or null. */
export type Sparse<Value> = Value extends readonly (infer Item)[]
  ? Sparse<Item>[]
  : Value extends object
    ? { [Name in keyof Value]?: Sparse<Value[Name]> | null }
    : Value;

/** Takes what came from outside for what it has to be, and throws when it can't be used as that. */
export type Shape<Value> = (came: unknown) => Value;

/** Says nothing of what came: it may be the member's own. */
function refuse(wanted: string): never {
  throw new TypeError(`It is no ${wanted}`);
}

/** Something to read, or a code, known or not. A number is as good. */
export function text<Value extends string = string>(came: unknown): Value {
  const isText = typeof came === 'number' || (typeof came === 'string' && came.trim() !== '');
  return isText ? (String(came) as Value) : refuse('text');
}

/** Goes back to the servers as it came. */
export const id: Shape<string | number> = (came) => (typeof came === 'number' ? came : text(came));

export const number: Shape<number> = (came) => (typeof came === 'number' ? came : refuse('number'));

/** Yes or no: what is missing is a no. A phone would draw a zero in the place of what depends on it. */
export const flag: Shape<boolean> = Boolean;

export const oneOf =
  <const Values extends readonly unknown[]>(...values: Values): Shape<Values[number]> =>
  (came) =>
    values.includes(came) ? came : refuse(values.join(' or '));

/** Null is an answer; nothing at all is none. */
export const nullable =
  <Value>(shape: Shape<Value>): Shape<Value | null> =>
  (came) =>
    came === null ? null : shape(came);

/** May be missing, or empty. */
export const optional =
  <Value>(shape: Shape<Value>): Shape<Value | null | undefined> =>
  (came) => {
    if (came == null) return came;
    return came === '' ? null : shape(came);
  };

/** The same where another value stands for nothing. */
export const orElse =
  <Value>(shape: Shape<Value>, nothing: Value): Shape<Value> =>
  (came) =>
    optional(shape)(came) ?? nothing;

/** Can be done without: null when it is of no use. */
export const spare =
  <Value>(shape: Shape<Value>): Shape<Value | null> =>
  (came) => {
    try {
      return shape(came);
    } catch {
      return null;
    }
  };

/** For fields to read that may be missing: a number is as good, and what can't be read is none. */
export const readable = <Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, spare(optional(text))])) as Record<
    Name,
    Shape<string | null | undefined>
  >;

/** Leaves out the entries that can't be used. When that is all of them, it is no list. */
export const list =
  <Entry>(shape: Shape<Entry>): Shape<Entry[]> =>
  (came) => {
    if (!Array.isArray(came)) return refuse('list');
    const entries = came.map(spare(shape)).filter((entry) => entry !== null);
    return entries.length > 0 || came.length === 0 ? entries : refuse('list of these');
  };

/** For what the insurer always has some of. */
export const filled =
  <Entry>(shape: Shape<Entry[]>): Shape<Entry[]> =>
  (came) => {
    const entries = shape(came);
    return entries.length > 0 ? entries : refuse('filled list');
  };

/** Lists and records in a record: an unexpected one takes a screen down. */
type Nested<Fields> = {
  [Name in keyof Fields]-?: Fields[Name] extends Plain ? never : Name;
}[keyof Fields];
type Plain = string | number | boolean | null | undefined;

type ShapesOf<Fields, Names extends keyof Fields> = { [Name in Names]-?: Shape<Fields[Name]> };

/** Those of all that is nested, and of at least one field. */
type Needed<Fields> = ShapesOf<Fields, Nested<Fields>> &
  Partial<ShapesOf<Fields, keyof Fields>> &
  { [Name in keyof Fields]-?: ShapesOf<Fields, Name> }[keyof Fields];

/** A field that no shape is given for is a plain one: anything else there would not be drawn. */
const plain = (value: unknown) => (typeof value === 'object' ? null : value);

export const record =
  <Fields extends object>(needed: Needed<Fields>): Shape<Fields> =>
  (came) => {
    if (typeof came !== 'object' || came === null || Array.isArray(came)) {
      return refuse('record');
    }
    const given: Record<string, unknown> = { ...came };
    const fields = Object.entries(given).map(([name, value]) => [name, plain(value)]);
    const checked = Object.entries<Shape<unknown>>(needed).map(([name, shape]) => [
      name,
      shape(given[name]),
    ]);
    return Object.fromEntries([...fields, ...checked]);
  };

/** Takes what came from outside for what it has to be, and throws when it can't be used as that. */
export type Shape<Value> = (came: unknown) => Value;

/** Says nothing of what came: it may be the member's own. */
function refuse(wanted: string): never {
  throw new TypeError(`It is no ${wanted}`);
}

/** What a server may write for a text: a number is as good, and a blank is an empty one. */
function words<Value extends string = string>(came: unknown): Value {
  if (typeof came !== 'string' && typeof came !== 'number') return refuse('text');
  const written = String(came);
  return (written.trim() && written) as Value;
}

/** Something to read, or a code, known or not. */
export const text = <Value extends string = string>(came: unknown): Value =>
  words<Value>(came) || refuse('text');

/** Goes back to the servers as it came. */
export const id: Shape<string | number> = (came) => (typeof came === 'number' ? came : text(came));

/** Something to calculate with. Written as a text it is as good, in the French way, too. */
export const number: Shape<number> = (came) => {
  const value = Number(text(came).replace(/\s/g, '').replace(',', '.'));
  return Number.isNaN(value) ? refuse('number') : value;
};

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

/** May be missing: null when it is of no use. */
export const spare =
  <Value>(shape: Shape<Value>): Shape<Value | null | undefined> =>
  (came) => {
    if (came === undefined) return undefined;
    try {
      return shape(came);
    } catch {
      return null;
    }
  };

/** The same where another value stands for nothing. */
export const orElse =
  <Value>(shape: Shape<Value>, nothing: Value): Shape<Value> =>
  (came) =>
    spare(shape)(came) ?? nothing;

const each = <Name extends string, One>(names: Name[], shape: One) =>
  Object.fromEntries(names.map((name) => [name, shape])) as Record<Name, One>;

/** For fields to read, and codes, that may be missing or empty. */
export const readable = <Name extends string>(...names: Name[]) =>
  each(names, spare(words) as <Value extends string>(came: unknown) => Value | null | undefined);

/** For fields to calculate with that may be missing. */
export const countable = <Name extends string>(...names: Name[]) => each(names, spare(number));

/** Leaves out the entries that can't be used, be it all of them. */
export const list =
  <Entry>(shape: Shape<Entry>): Shape<Entry[]> =>
  (came) =>
    Array.isArray(came) ? came.map(spare(shape)).filter((entry) => entry != null) : refuse('list');

/** For what is asked for as a list: when none of its entries can be used, that is no empty one. */
export const usableList =
  <Entry>(shape: Shape<Entry>): Shape<Entry[]> =>
  (came) => {
    const entries = list(shape)(came);
    return entries.length > 0 || Object(came).length === 0 ? entries : refuse('list of these');
  };

/** For what the insurer always has some of. */
export const filled =
  <Entry>(shape: Shape<Entry[]>): Shape<Entry[]> =>
  (came) => {
    const entries = shape(came);
    return entries.length > 0 ? entries : refuse('filled list');
  };

/** A field that may come as a text or as a number, whichever, needs no shape. */
type Free<Fields> = {
  [Name in keyof Fields]-?: string | number extends Fields[Name] ? Name : never;
}[keyof Fields];

type ShapesOf<Fields, Names extends keyof Fields> = { [Name in Names]-?: Shape<Fields[Name]> };

/** What is said to be a text, a number or a list has to be one: else it takes a screen down. */
type Needed<Fields> = ShapesOf<Fields, Exclude<keyof Fields, Free<Fields>>> &
  Partial<ShapesOf<Fields, Free<Fields>>>;

/** Anything else would not be drawn. */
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
    return Object.fromEntries([...fields, ...checked].filter(([, value]) => value !== undefined));
  };

/** Without any of these fields it is another record, whatever else it may lack. */
export const knownBy =
  <Fields>(names: (keyof Fields)[], shape: Shape<Fields>): Shape<Fields> =>
  (came) =>
    names.some((name) => Object(came)[name] !== undefined) ? shape(came) : refuse('such record');

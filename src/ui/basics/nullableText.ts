/** What a detail shows for a value of the servers: an empty one reads "-". */
export const nullableText = <Value>(value: Value) =>
  value === null || value === '' ? '-' : (value as Exclude<Value, null>);

/**
 * Keeps what was worked out from a record for as long as the record lives. A record may be edited in
 * place: it is read again once one of the `fields` holds another value.
 */
export function readOncePerRecord<Item extends object, Result>(
  fields: readonly (keyof Item)[],
  read: (item: Item) => Result,
): (item: Item) => Result {
  const known = new WeakMap<Item, { values: readonly unknown[]; result: Result }>();
  return (item) => {
    const found = known.get(item);
    if (found && fields.every((field, index) => found.values[index] === item[field])) {
      return found.result;
    }
    const result = read(item);
    known.set(item, { values: fields.map((field) => item[field]), result });
    return result;
  };
}

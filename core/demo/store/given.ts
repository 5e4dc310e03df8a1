import { clone } from './rows';

/** A copy of those named fields that the caller gives; null counts as given. */
export const given = <Row extends object, Name extends keyof Row>(
  fields: Partial<Row>,
  names: readonly Name[],
): Partial<Pick<Row, Name>> =>
  Object.fromEntries(
    names.filter((name) => fields[name] !== undefined).map((name) => [name, clone(fields[name])]),
  ) as Partial<Pick<Row, Name>>;

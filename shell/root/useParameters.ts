import { useLocalSearchParams } from 'expo-router';

/** The route's parameters. Of one that an address gives twice, which the router lists, the first. */
export function useParameters<Parameters extends object>(): Parameters {
  const given = Object.entries(useLocalSearchParams());
  return Object.fromEntries(
    given.map(([name, value]) => [name, Array.isArray(value) ? value[0] : value]),
  ) as Parameters;
}

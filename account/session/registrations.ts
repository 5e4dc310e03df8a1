const underWay = new Set<Promise<unknown>>();

/** Keeps the sign-out waiting for it: arriving later, it would leave the phone with its last user. */
export function whileRegistering<Answer>(registration: Promise<Answer>): Promise<Answer> {
  underWay.add(registration);
  const forget = () => void underWay.delete(registration);
  registration.then(forget, forget);
  return registration;
}

export const registrationsSettled = (): Promise<unknown> => Promise.allSettled(underWay);

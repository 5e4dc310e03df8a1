export interface Birthday {
  month: number | null;
  day: number | null;
}

const NO_BIRTHDAY: Birthday = { month: null, day: null };

/** A typed "MM-DD"; undefined for anything else but an empty field. */
export function readBirthday(typed: string): Birthday | undefined {
  if (typed === '') return NO_BIRTHDAY;
  const [, month, day] = /^(0[1-9]|1[0-2])-(0[1-9]|[12]\d|3[01])$/.exec(typed) ?? [];
  return month && day ? { month: Number(month), day: Number(day) } : undefined;
}

export function birthdayText({ month, day }: Birthday): string {
  if (!month || !day) return '';
  return [month, day].map((part) => String(part).padStart(2, '0')).join('-');
}

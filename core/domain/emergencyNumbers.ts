/** Morocco's emergency numbers; each has its text under the same key in `safety`. */
export const EMERGENCY_NUMBERS = [
  { key: 'police', number: '19' },
  { key: 'civil', number: '15' },
  { key: 'samu', number: '141' },
  { key: 'gendarmerie', number: '177' },
  { key: 'mobile', number: '112' },
] as const;

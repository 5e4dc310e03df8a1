/** The call screen is dark whatever the theme: it is held to the ear, and lies under videos. */
export const callColors = {
  background: '#15101A',
  text: '#FFFFFF',
  dimmed: 'rgba(255, 255, 255, 0.72)',
  faint: 'rgba(255, 255, 255, 0.12)',
  disc: 'rgba(255, 255, 255, 0.18)',
  veil: 'rgba(0, 0, 0, 0.25)',
  light: '#F6EDF3',
  dark: '#261A22',
  green: '#1B7A43',
  red: '#C62840',
  accent: '#8A2F58',
} as const;

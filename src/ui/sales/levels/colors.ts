import { ofRole } from './ofRole';

const mainColors: Record<string, string | undefined> = {
  P1: '#3C3C3C',
  P2: '#881919',
  P3: '#884C19',
  P4: '#886319',
  P5: '#887519',
  M0: '#0B2626',
  M1: '#15213B',
  M2: '#20173F',
};

const tagColors: Record<string, string | undefined> = {
  P1: '#777777',
  'P2-0': '#E67676',
  'P2-1': '#E05A5A',
  'P2-2': '#DB3D3D',
  'P2-3': '#D02727',
  'P3-1': '#E0975A',
  'P3-2': '#DB853D',
  'P3-3': '#D07427',
  'P4-1': '#E0B35A',
  'P4-2': '#DBA63D',
  'P4-3': '#D09727',
  P5: '#E0C95A',
  'M0-1': '#2C9D9D',
  'M0-2': '#258383',
  'M0-3': '#1E6969',
  'M1-1': '#3D5FAC',
  'M1-2': '#345193',
  'M1-3': '#2B437A',
  'M1-4': '#223561',
  'M2-1': '#5A3FB0',
  'M2-2': '#4D3697',
  'M2-3': '#402D7E',
};

/** The main level of a code such as "P3-2". */
const mainLevel = (level: string) => level.split('-')[0];

/** The dark colour of a main level. */
export const progressColor = (level = '') =>
  mainColors[mainLevel(level)] ?? ofRole<string>('#0B2626', '#3C3C3C');

/** The same, see-through; none without a level. */
export const drawUpColor = (level = '') => (mainLevel(level) ? `${progressColor(level)}4D` : '');

/** The bright colour of a level. */
export const tagColor = (level = 'P1-1') =>
  tagColors[mainLevel(level) === 'P1' ? 'P1' : level] ?? ofRole<string>('#2C9D9D', '#777777');

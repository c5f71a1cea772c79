/** The colours of the apps, each with one name. Those that hardly anything is drawn in have none. */
export const colors = {
  // Texts, from the strongest to those that may be overlooked
  ink: '#333333',
  darkGrey: '#666666',
  grey: '#999999',
  lightGrey: '#CCCCCC',
  /** What stands in a field before anything is typed: readable in the sun, also on the grey of a field. */
  hint: '#757575',

  // Lines and grounds
  silver: '#DDDDDD',
  line: '#EEEEEE',
  ground: '#F5F5F5',
  white: '#FFFFFF',
  black: '#000000',

  // Brand, states and marks
  blue: '#3072F6',
  paleBlue: '#D6E3FE',
  green: '#30C790',
  red: '#FD615B',
  vermilion: '#FF5615',
  orange: '#FF9600',
  yellow: '#FFC300',

  // Pages with a dark ground
  night: '#1F1F29',
  slate: '#3C394B',
};

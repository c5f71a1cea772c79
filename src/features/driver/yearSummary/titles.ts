/*
 * Finds the colour and badge of the driver's title by its place in the list, so the order matters.
 */
import type { AnnualReport } from './records';

/** The titles that drivers can win, by `serviceTitleType`. */
const titles = [
  { color: '#3A8C22', badge: 'level_2' },
  { color: '#D04D2E', badge: 'level_1' },
  { color: '#8A5CCA', badge: 'level_6' },
  { color: '#4876C6', badge: 'level_3' },
  { color: '#C94A40', badge: 'level_4' },
  { color: '#C77316', badge: 'level_5' },
];

/**
 * Number or text will do: '2' finds `level_6`. Empty text parses to NaN and finds nothing.
 */
export const titleOf = ({ serviceTitleType }: AnnualReport) =>
  titles.find((_, type) => type === Number.parseInt(String(serviceTitleType), 10));

import type { Commission, CommissionFigure, CommissionHeader } from './records';

export interface FigureGroup {
  header?: CommissionHeader;
  figures: CommissionFigure[];
}

/** The figures by their groups, in the order in which the groups first appear. */
export function figureGroups({ salary_json = [], header_list = [] }: Commission): FigureGroup[] {
  const headers = new Map(header_list.map(header => [String(header.group), header]));
  const groups = new Map<string, FigureGroup>();
  for (const figure of salary_json) {
    const id = String(figure.group);
    const group = groups.get(id) ?? { header: headers.get(id), figures: [] };
    groups.set(id, group);
    group.figures.push(figure);
  }
  return [...groups.values()];
}

import type { Side } from './shared/records';

/** A figure of a service, which may be a text, or missing. */
export const figureOf = ({ pk_value }: Side) => Number(pk_value) || 0;

export const nameOf = ({ org_name, object_name }: Side) => org_name ?? object_name;

/** Whether it is the user's own side. */
export const isOwn = ({ self }: Side) => Number(self) === 1;

/** The sides of a contest with their shares of all that was reached: the user's own first, then the others in their order. */
export function sharesOf(sides: Side[]) {
  const total = sides.reduce((sum, side) => sum + figureOf(side), 0) || 1;
  return [...sides.filter(isOwn), ...sides.filter(side => !isOwn(side))].map(side => ({
    side,
    share: figureOf(side) / total,
  }));
}

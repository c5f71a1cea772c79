import type { Id } from '#/platform/navigation';

/** The main type of merchants who are persons without a store. */
export const PERSON = 10804;
/** What `comp_type` says of merchants who are nobody's. */
const PUBLIC = 3;

export const isPerson = (mainTypes?: readonly { code?: Id }[]) =>
  (mainTypes ?? []).some(({ code }) => Number(code) === PERSON);

/** Nobody may call a person who is no salesperson's merchant. */
export const isPublicPerson = (comp_type?: Id, mainTypes?: readonly { code?: Id }[]) =>
  Number(comp_type) === PUBLIC && isPerson(mainTypes);

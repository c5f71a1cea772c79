import { sessionInfo } from '#/shell/sales/session';

/** Each has a twin that tells of a merchant's needs. */
const twins = { A: 'K', B: 'L', F: 'K', G: 'L', H: 'M' };
export type CardTemplate = keyof typeof twins;

/** What the gateway calls the cards that it fills; cities that look after needs get the twins. */
export const cardTemplate = (template: CardTemplate, isNeed = sessionInfo.app.isCompanyNeed) =>
  isNeed ? twins[template] : template;

import type { TemplateCard } from '#/features/sales/blocks/home/TemplateCards';
import { operation } from '#/shell/sales/operation';
import type { CustomFigure } from '#/ui/sales/figureGrids/CustomData';

/** Cards by their names. Whatever else stands among them is no card. */
type NamedCards = Record<string, TemplateCard | number | string | undefined>;

/** Figures that a card shows, or that can be added to it. */
interface FigureList {
  name?: string;
  desc?: string;
  quota_list?: CustomFigure[];
}

const quiet = { loading: false };

/** The cards of the home page that consists of nothing else. */
export const homeCardOperations = {
  /** All cards but those of the day, or the named one. */
  coreDashBoard: operation<NamedCards, { card?: string }>(quiet),
  /** How far the day's deliveries have come, and the salesperson's place among others. */
  tmsAndRanking: operation<NamedCards, void>(quiet),
  getCardDiyQuota: operation<Record<string, FigureList | number | string>, { card: string }>(quiet),
  saveCardDiyQuota: operation<unknown, { quota_data: Record<string, readonly (string | undefined)[]> }>(),
};

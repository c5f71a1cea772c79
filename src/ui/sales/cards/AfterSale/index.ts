import { Card } from './Card';
import { Footer } from './Footer';
import { StatusBox } from './StatusBox';

/** The card of a case, whose parts also stand alone. */
export const AfterSale = { Card, Footer, StatusBox };

export type { AfterSaleCardData, AfterSaleInfoRow } from './Card';
export type { AfterSaleFooterButton } from './Footer';

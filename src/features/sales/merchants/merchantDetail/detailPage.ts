import { createContext, useContext } from 'react';
import type { PageParams } from '#/platform/navigation';
import type { NavEntry } from './shared/records';

/** What the cards of the new merchant page ask of it. */
export interface DetailPage {
  /** Opens a page about the merchant, or does what the page has under that name. */
  onPressActions: (name: string, params?: PageParams) => void;
  /** Does what the service wants done when something that it made is pressed. */
  onMenuSelect: (entry: NavEntry) => void;
  /** Reports a click with the salesperson's role. */
  clickCommon: (id: number, params?: Record<string, unknown>) => void;
}

export const DetailPageContext = createContext<DetailPage | undefined>(undefined);

export function useDetailPage() {
  const page = useContext(DetailPageContext);
  if (!page) throw new Error('no merchant page around this component');
  return page;
}

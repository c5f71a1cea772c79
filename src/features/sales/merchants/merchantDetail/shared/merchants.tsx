import { createContext, useContext, useEffect } from 'react';
import { keyedStores } from '#/features/sales/blocks/keyedStores';
import type { Answer } from '#/shell/common/Answer';
import { MerchantStore } from './MerchantStore';

const storeDetails = keyedStores(companyId => new MerchantStore(companyId));

/** The merchant that a page is about, until the page closes. */
export const merchantOf = storeDetails.of;

/** The merchant of the page around a component. */
export const MerchantContext = createContext<MerchantStore | undefined>(undefined);

/** The component is wrapped in `observer`, to be drawn anew when a part of the merchant has come. */
export function useMerchant() {
  const merchant = useContext(MerchantContext);
  if (!merchant) throw new Error('no merchant around this component');
  return merchant;
}

/** Asks for what a component shows of the merchant, whenever it comes on screen: late answers may have brought it there. */
export function useAsked(...parts: Pick<Answer<unknown>, 'refresh'>[]) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: they belong to the merchant of its page
  useEffect(() => {
    for (const part of parts) part.refresh();
  }, []);
}

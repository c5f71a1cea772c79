/*
 * Lists the applications of one merchant page by page and opens the orders or the invoices of the
 * one pressed. The component owns the list, asks for it once it is mounted, and hands each row to
 * a card together with its two ways out.
 */
import { useEffect, useState } from 'react';
import type { Id } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { SalesList } from '#/shell/sales/SalesList';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { InvoicePlanCard } from './InvoicePlanCard';
import { invoiceOperations } from './operations';
import type { InvoicePlan } from './records';

const { getInvoicePlanList } = callsOf(invoiceOperations);

const plansOf = (company_id: Id) =>
  new PagedList<InvoicePlan>({
    idOf: ({ id }) => id,
    load: async ({ pageNum: page, pageSize }) =>
      (await getInvoicePlanList({ company_id, page, pageSize })).plans,
  });

/** A merchant's applications for invoices. */
export function InvoicePlans({ companyId }: { companyId: Id }) {
  const { goPage } = usePageMoves();
  // The function form makes one list per mount, so the rows already loaded outlast a new render.
  const [plans] = useState(() => plansOf(companyId));
  // An effect may return nothing but a cleanup, so void drops what refresh gives back.
  useEffect(() => void plans.refresh(), [plans]);
  return (
    <SalesList
      list={plans}
      emptyText="暂无数据"
      ItemSeparatorComponent={null}
      renderItem={({ item }) => (
        <InvoicePlanCard
          info={item}
          toOrder={() => goPage('InvoiceOrderList', { companyId, id: item.id, type: item.type })}
          toVoiceDetailList={() => goPage('InvoiceDetailList', { companyId, id: item.id })}
        />
      )}
    />
  );
}

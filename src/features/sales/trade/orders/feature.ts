import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { orderCalendarOperations } from './calendar/operations';
import { deliveryOperations } from './deliveries/operations';
import { invoiceOperations } from './invoices/operations';
import { orderOperations } from './operations';

export const ordersFeature = {
  routes: {
    ViewOrderList: lazyPage(() => import('./list/OrderListPage')),
    ViewOrderDetail: lazyPage(() => import('./detail/OrderDetailPage')),
    ViewOrderPath: lazyPage(() => import('./OrderTrackPage')),
    ViewSupplierList: lazyPage(() => import('./SuppliersPage')),
    ViewOrderCalender: lazyPage(() => import('./calendar/OrderCalendarPage')),
    ViewDeliverList: lazyPage(() => import('./deliveries/DeliveriesPage')),
    InvoiceList: lazyPage(() => import('./invoices/InvoiceListPage')),
    InvoiceAuditMsg: lazyPage(() => import('./invoices/InvoiceAuditPage')),
    InvoiceDetailList: lazyPage(() => import('./invoices/IssuedInvoicesPage')),
    InvoiceOrderList: lazyPage(() => import('./invoices/InvoiceOrdersPage')),
    InvoiceLogistics: lazyPage(() => import('./invoices/InvoiceTrackPage')),
    InvoiceDetail: lazyPage(() => import('./invoices/InvoicePicturePage')),
  },
  operations: {
    ...orderOperations,
    ...orderCalendarOperations,
    ...deliveryOperations,
    ...invoiceOperations,
  },
} satisfies SalesFeature;

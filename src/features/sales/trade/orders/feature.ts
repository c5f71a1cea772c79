import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { orderCalendarOperations } from './calendar/operations';
import { deliveryOperations } from './deliveries/operations';
import { invoiceOperations } from './invoices/operations';
import { orderOperations } from './operations';

export const ordersFeature = {
  routes: {
    ViewOrderList: salesPage(24576, () => import('./list/OrderListPage')),
    ViewOrderDetail: salesPage(24577, () => import('./detail/OrderDetailPage')),
    ViewOrderPath: salesPage(24578, () => import('./OrderTrackPage')),
    ViewSupplierList: salesPage(24579, () => import('./SuppliersPage')),
    ViewOrderCalender: salesPage(24580, () => import('./calendar/OrderCalendarPage')),
    ViewDeliverList: salesPage(24581, () => import('./deliveries/DeliveriesPage')),
    InvoiceList: salesPage(24582, () => import('./invoices/InvoiceListPage')),
    InvoiceAuditMsg: salesPage(24583, () => import('./invoices/InvoiceAuditPage')),
    InvoiceDetailList: salesPage(24584, () => import('./invoices/IssuedInvoicesPage')),
    InvoiceOrderList: salesPage(24585, () => import('./invoices/InvoiceOrdersPage')),
    InvoiceLogistics: salesPage(24586, () => import('./invoices/InvoiceTrackPage')),
    InvoiceDetail: salesPage(24587, () => import('./invoices/InvoicePicturePage')),
  },
  operations: {
    ...orderOperations,
    ...orderCalendarOperations,
    ...deliveryOperations,
    ...invoiceOperations,
  },
} satisfies SalesFeature;

import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { orderCalendarOperations } from './calendar/operations';
import { deliveryOperations } from './deliveries/operations';
import { invoiceOperations } from './invoices/operations';
import { orderOperations } from './operations';

export const ordersFeature = {
  routes: {
    ViewOrderList: salesRoute(24576, () => import('./list/OrderListPage')),
    ViewOrderDetail: salesRoute(24577, () => import('./detail/OrderDetailPage')),
    ViewOrderPath: salesRoute(24578, () => import('./OrderTrackPage')),
    ViewSupplierList: salesRoute(24579, () => import('./SuppliersPage')),
    ViewOrderCalender: salesRoute(24580, () => import('./calendar/OrderCalendarPage')),
    ViewDeliverList: salesRoute(24581, () => import('./deliveries/DeliveriesPage')),
    InvoiceList: salesRoute(24582, () => import('./invoices/InvoiceListPage')),
    InvoiceAuditMsg: salesRoute(24583, () => import('./invoices/InvoiceAuditPage')),
    InvoiceDetailList: salesRoute(24584, () => import('./invoices/IssuedInvoicesPage')),
    InvoiceOrderList: salesRoute(24585, () => import('./invoices/InvoiceOrdersPage')),
    InvoiceLogistics: salesRoute(24586, () => import('./invoices/InvoiceTrackPage')),
    InvoiceDetail: salesRoute(24587, () => import('./invoices/InvoicePicturePage')),
  },
  operations: {
    ...orderOperations,
    ...orderCalendarOperations,
    ...deliveryOperations,
    ...invoiceOperations,
  },
} satisfies SalesFeature;

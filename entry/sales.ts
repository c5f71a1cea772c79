import '#/apps/sales/start';

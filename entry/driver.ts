import '#/apps/driver/start';

import '#/app/driver/start';

export { moduleOperations as operations } from '#/shell/driver/operations';

export { host } from '#dev/simulator/host';

export { ScanView } from '#dev/simulator/ScanView';

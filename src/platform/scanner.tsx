/*
 * Shows the simulator's scan view while `isActive` is true, and nothing otherwise.
 */
import { ScanView as SampleScanView } from '#dev/simulator/ScanView';
import type { ScannerProps } from './host/contract';

export const ScanView = ({ isActive, ...props }: ScannerProps) => isActive && <SampleScanView {...props} />;

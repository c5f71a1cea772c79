import { driverSamples } from './driverService';
import { salesSamples } from './salesService';

/** Parameters for a page that shows nothing without some. */
export async function sampleParams(module: string, page: string) {
  const samples = module === 'DRIVER' ? driverSamples : salesSamples;
  const files = await Promise.all(Object.values(samples).map(load => load()));
  return files.find(file => file.sampleParams && page in file.sampleParams)?.sampleParams?.[page] ?? {};
}

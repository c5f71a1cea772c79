export { AreaProgress, type AreaProgressProps } from './AreaProgress';
export { LinearGradientView, type LinearGradientViewProps } from './LinearGradientView';
export { PercentRing, type PercentRingProps } from './PercentRing';
export { closeWaterMark, LISTENER_WATER_MARK_CONFIG, openWaterMark, WaterMark } from './WaterMark';

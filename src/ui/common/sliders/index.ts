export { SeekBar, type SeekBarProps, type SeekBarReport } from './SeekBar';
export { type StepReport, StepSeekBar, type StepSeekBarProps } from './StepSeekBar';

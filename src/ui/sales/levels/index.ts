export { AutoSizeImage } from './AutoSizeImage';
export { LogoSequence, MineSequence, SEQUENCES, Sequence } from './badges';
export { drawUpColor, progressColor, tagColor } from './colors';
export { LevelTag } from './LevelTag';
export { Progress } from './Progress';
export { Rain } from './Rain';
export { Rotate } from './Rotate';

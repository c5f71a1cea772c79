export { DGridButtons, type DGridButtonsProps, type GridButton } from './DGridButtons';

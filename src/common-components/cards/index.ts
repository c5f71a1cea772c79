export { BottomButtons } from './BottomButtons';
export * from './DeliverCard';
export { DGridButtons, type DGridButtonsProps, type GridButton } from './DGridButtons';
export * from './DistributionCard';
export * from './DropMsg';
export * from './InnovationStore';
export * from './KnowledgeItem';
export * from './Profit';

/** The common kit as sales pages use it: the same, but for what these files of our own change. */
export * from '..';
export { StepperOld } from '../StepperOld';
export { DeletableTagRow as CheckList } from '../tags';
export { Button } from './Button';
export { Filter, type SalesFilterData } from './Filter';
export { FlatPicker } from './FlatPicker';
export { Form } from './Form';
export { KZModal } from './KZModal';
export { ListAdapter } from './ListAdapter';
export { RunningLamp } from './RunningLamp';
export { Tabs } from './Tabs';

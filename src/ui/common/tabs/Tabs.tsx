/*
 * Picks one of two tab bars by `type` and hands it the same properties; a bar without a `type` is
 * underlined.
 */
import type { Labelled } from '../labelOf';
import { CapsuleTabs, type CapsuleTabsProps } from './CapsuleTabs';
import { UnderlineTabs, type UnderlineTabsProps } from './UnderlineTabs';

export type TabsProps<Tab extends Labelled> =
  ({ type?: undefined } & UnderlineTabsProps<Tab>) | ({ type: 'capsule' } & CapsuleTabsProps<Tab>);

/** A row of tabs: underlined ones, or capsules. */
export function Tabs<Tab extends Labelled>(props: TabsProps<Tab>) {
  // This comparison also narrows the union to each bar's own properties.
  return props.type === 'capsule' ? <CapsuleTabs {...props} /> : <UnderlineTabs {...props} />;
}

import { computed } from 'mobx';

/**
 * For a component that reads one thing of many that change, such as whether its row is ticked: it is drawn anew when that
 * changes, not with each of the others.
 */
export const readApart = <Value>(read: () => Value) => computed(read).get();

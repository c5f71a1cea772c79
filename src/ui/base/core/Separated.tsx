import { Children, Fragment, isValidElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** The children without the empty ones, and the divider between neighbours. */
export function Separated({ divider, children }: { divider: ReactNode; children: ReactNode }) {
  return Children.toArray(children)
    .filter(Boolean)
    .map((child, index) => (
      <Fragment key={isValidElement(child) ? child.key : index}>
        {index > 0 && <View style={styles.divider}>{divider}</View>}
        {child}
      </Fragment>
    ));
}

// A line thinner than a browser's pixel would else vanish under the next child at some places.
const styles = StyleSheet.create({ divider: { zIndex: 1 } });

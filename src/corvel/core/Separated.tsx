import { Children, Fragment, isValidElement, type ReactNode } from 'react';

/** The children without the empty ones, and the divider between neighbours. */
export function Separated({ divider, children }: { divider: ReactNode; children: ReactNode }) {
  return Children.toArray(children)
    .filter(Boolean)
    .map((child, index) => (
      <Fragment key={isValidElement(child) ? child.key : index}>
        {index > 0 && divider}
        {child}
      </Fragment>
    ));
}

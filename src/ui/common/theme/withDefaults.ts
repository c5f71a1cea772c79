import { createElement, type FunctionComponent, type ReactNode, useMemo } from 'react';
import { mergeStyles, type NamedStyles } from './mergeStyles';

interface Styled {
  style?: unknown;
  styles?: object;
}

/**
 * The component with other defaults. A caller's properties win, his `style` and `styles` are laid over ours;
 * references and members of the component stay as they are.
 */
export function withDefaults<Component extends (props: never) => ReactNode>(
  Original: Component,
  defaults: Partial<Parameters<Component>[0]>,
) {
  const ours: Styled = defaults;
  function WithDefaults(props: Styled) {
    const laid = { ...ours, ...props };
    if (ours.style) laid.style = [ours.style, props.style];
    laid.styles =
      useMemo(
        () => ours.styles && mergeStyles(ours.styles as NamedStyles, props.styles as NamedStyles),
        [props.styles],
      ) ?? props.styles;
    return createElement(Original as unknown as FunctionComponent<Styled>, laid);
  }
  return Object.assign(WithDefaults, Original) as unknown as Component;
}

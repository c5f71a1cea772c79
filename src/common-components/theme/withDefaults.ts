import { createElement, type ReactNode, useMemo } from 'react';
import { mergeStyles, type NamedStyles } from './mergeStyles';

interface Styled {
  style?: unknown;
  styles?: object;
}

/**
 * The component with other defaults. A caller's properties win, his `style` and `styles` are laid over ours;
 * references and members of the component stay as they are.
 */
export function withDefaults<Props extends Styled, Members extends object>(
  Original: ((props: Props) => ReactNode) & Members,
  defaults: Partial<Props>,
) {
  function WithDefaults(props: Props) {
    const laid = { ...defaults, ...props };
    if (defaults.style) laid.style = [defaults.style, props.style];
    laid.styles =
      useMemo(
        () => defaults.styles && mergeStyles(defaults.styles as NamedStyles, props.styles as NamedStyles),
        [props.styles],
      ) ?? props.styles;
    return createElement<Props>(Original, laid);
  }
  return Object.assign(WithDefaults, Original) as typeof Original;
}

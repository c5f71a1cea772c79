/** A view as React Native hands it to the phone, its style among its properties. */
export interface ViewNode {
  tag: number;
  type: string;
  // biome-ignore lint/suspicious/noExplicitAny: each type of view has its own
  props: Record<string, any>;
  /** What React Native wants its events told about. */
  instance: object;
  children: ViewNode[];
}

export const isText = ({ type }: ViewNode) => type === 'RCTText' || type === 'RCTSelectableText';
/** Lies in a window of its own over the app's, wherever it stands among the views. */
export const isModal = ({ type }: ViewNode) => /ModalHostView/.test(type);
export const isScroll = ({ type }: ViewNode) => /ScrollView$/.test(type);
export const isInput = ({ type }: ViewNode) => /TextInput|TextView/.test(type);

export function textOf(view: ViewNode): string {
  if (view.type === 'RCTRawText') return view.props.text;
  if (isInput(view)) return view.props.text ?? view.props.value ?? '';
  return view.children.map(textOf).join('');
}

/** The views that pass, in the order in which they are drawn. */
export function findViews(views: ViewNode[], test: (view: ViewNode) => boolean): ViewNode[] {
  return views.flatMap(view =>
    view.props.display === 'none' ? [] : [...(test(view) ? [view] : []), ...findViews(view.children, test)],
  );
}

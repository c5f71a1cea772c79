import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { type PopupLayerProps, usePopupLayer } from '../core/usePopupLayer';
import type { ThemeNew } from '../theme';
import { usePortal, useStyleNew } from '../theme/hooks';
import type { StyleOverrides } from '../theme/mergeStyles';

const createStyles = (theme: ThemeNew) => ({
  wrapper: StyleSheet.absoluteFill,
  modalWrapper: { ...StyleSheet.absoluteFill, backgroundColor: theme.popup_mask_color },
});

export interface PopupProps
  extends Pick<
    PopupLayerProps,
    | 'visible'
    | 'position'
    | 'mask'
    | 'maskClosable'
    | 'duration'
    | 'contentStyle'
    | 'pointerEvents'
    | 'onOpen'
    | 'onOpened'
    | 'onClose'
    | 'onClosed'
    | 'children'
  > {
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
}

/** Content over the page, in the centre or at an edge, opened and closed by its owner. */
export function Popup({ style, styles, ...rest }: PopupProps) {
  const { wrapper, modalWrapper } = useStyleNew(createStyles, styles);
  const layer = usePopupLayer({
    ...rest,
    style: [wrapper, style],
    maskStyle: modalWrapper,
  });
  return usePortal(layer, StyleSheet.flatten(style)?.zIndex);
}

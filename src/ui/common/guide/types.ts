import type { ReactElement, ReactNode, RefObject } from 'react';
import type { StyleProp, View } from 'react-native';
import type { ViewStyle } from '../theme/resolve';

/** The kinds of elements that the kit marks itself. Pages may name others. */
export const GUIDE_COMPONENTS_TYPES = {
  'store-quota': 'store-quota',
  'store-quotas': 'store-quotas',
  filter: 'filter',
  'tools-item': 'tools-item',
} as const;

/** Where on the screen the top left corner of an element has to be. 0 sets no bound. */
interface VisibleArea {
  minVisiblePageX?: number;
  maxVisiblePageX?: number;
  minVisiblePageY?: number;
  maxVisiblePageY?: number;
}

/** What tells an element from others. */
interface GuideMark {
  elementType?: keyof typeof GUIDE_COMPONENTS_TYPES | (string & {});
  elementKey?: string | number;
  elementData?: unknown;
  guidePage?: string;
}

/** An element that a guide can light, and what is said about it. */
export interface GuideNode extends GuideMark, VisibleArea {
  /** What the element shows, and the view that holds it. */
  node?: ReactNode;
  elementWrapperRef?: RefObject<View | null>;
  title?: string;
  desc?: string | readonly string[];
  btnName?: string;
  /** Makes the lit element pressable. */
  onGuideElementClick?: () => void;
  /** The button then does the same. */
  confirmEqualWithElementClick?: boolean;
  /** Of the box around the lit element. */
  guideNodeBgStyle?: StyleProp<ViewStyle>;
  /** Stands beside the element that a gliding frame surrounds. */
  DescElement?: ReactElement<{ style?: StyleProp<ViewStyle> }>;
}

export interface GuideFilter extends GuideMark, VisibleArea {
  /** Laid over every element that the filter takes. */
  init?: Partial<GuideNode>;
}

/** How a guide goes from element to element. */
export interface GuideSteps {
  /** Told of each element that the user leaves for another one. */
  onEachNodeGuideEnd?: (node: GuideNode) => void;
  /** The back key moves on; otherwise it does nothing. */
  backCloseAble?: boolean;
  /** Presses beside element and card don't move on. */
  onlyConfirmCloseModal?: boolean;
  /** "transform": a frame glides over the page. Otherwise a copy of the element lies over the darkened page. */
  focusAnimeType?: 'transform' | 'none' | (string & {});
}

import { createContext, type ReactNode, useContext, useEffect, useMemo, useRef } from 'react';
import type { StyleProp, View as ViewElement } from 'react-native';
import { View } from '../primitives';
import type { ViewStyle } from '../theme/resolve';
import { guideManager } from './guideManager';
import type { GuideNode } from './types';

const GuideContext = createContext<{ guidePage?: string }>({});

export const useGuide = () => useContext(GuideContext);

/** Names the guide page of all marked elements below. */
export function GuideProvider({ guidePage, children }: { guidePage?: string; children?: ReactNode }) {
  const value = useMemo(() => ({ guidePage }), [guidePage]);
  return <GuideContext value={value}>{children}</GuideContext>;
}

interface GuideWrapperProps extends Omit<GuideNode, 'elementWrapperRef' | 'guidePage'> {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * Marks what it holds, so that a guide can light it. The guide draws that again outside the page: what needs refs or
 * contexts of the page hands over another `node` for this.
 */
export function GuideWrapper({ style, children, node = children, ...mark }: GuideWrapperProps) {
  const view = useRef<ViewElement>(null);
  const { guidePage } = useGuide();
  // After every drawing: a guide shows what the element shows now.
  useEffect(() => guideManager.addElement({ ...mark, node, elementWrapperRef: view, guidePage }));
  return (
    <View ref={view} collapsable={false} style={style}>
      {children}
    </View>
  );
}

import { useEffect, useState } from 'react';
import { type Frame, frameOf } from '#/platform/ui/frameOf';
import { useBackHandler } from '#/platform/useBackHandler';
import type { GuideNode, GuideSteps } from './types';

export interface GuideViewProps extends GuideSteps {
  guideNodeList: readonly GuideNode[];
  /** The user has left the last element. */
  onClose?: () => void;
}

/** The element that a guide shows, where it lies once that is known, and the way to the next one. */
export function useGuideSteps(props: GuideViewProps) {
  const { guideNodeList, onClose, onEachNodeGuideEnd, backCloseAble = true } = props;
  const [index, setIndex] = useState(0);
  const [measured, setMeasured] = useState<{ node: GuideNode; frame: Frame }>();
  const node: GuideNode | undefined = guideNodeList[index];

  useEffect(() => {
    let isCurrent = true;
    if (node)
      frameOf(node.elementWrapperRef?.current ?? null).then(frame => {
        if (isCurrent) setMeasured({ node, frame });
      });
    return () => {
      isCurrent = false;
    };
  }, [node]);

  const next = () => {
    setIndex(index + 1);
    if (index === guideNodeList.length - 1) onClose?.();
    else onEachNodeGuideEnd?.(node);
  };
  const press = () => {
    next();
    node.onGuideElementClick?.();
  };
  useBackHandler(() => {
    if (backCloseAble) next();
    return true;
  }, Boolean(node));

  return { node, frame: measured?.node === node ? measured?.frame : undefined, next, press };
}

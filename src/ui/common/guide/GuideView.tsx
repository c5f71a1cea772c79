import { GuideCommonView } from './GuideCommonView';
import { GuideTransformView } from './GuideTransformView';
import type { GuideViewProps } from './useGuideSteps';

export type { GuideViewProps };

/** Lies over the page and lights one element after the other. */
export const GuideView = (props: GuideViewProps) =>
  props.focusAnimeType === 'transform' ? <GuideTransformView {...props} /> : <GuideCommonView {...props} />;

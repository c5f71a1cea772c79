export { GuideMask, type GuideMaskProps } from './GuideMask';
export { GuideProvider, GuideWrapper, type GuideWrapperProps, useGuide } from './GuideWrapper';
export { type GuideOptions, guideManager } from './guideManager';
export { GUIDE_COMPONENTS_TYPES, type GuideFilter, type GuideNode } from './types';

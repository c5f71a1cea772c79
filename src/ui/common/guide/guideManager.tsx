import { Portal } from '../popups/Portal';
import { GuideView } from './GuideView';
import { isNodeItemValid, isNodeItemValidWitCommonFilter } from './nodeFilters';
import type { GuideFilter, GuideNode, GuideSteps } from './types';

export interface GuideOptions extends GuideSteps {
  /** Each takes elements, in this order. */
  filterList?: readonly GuideFilter[];
  /** Narrows down what the others choose from, by page and place. */
  commonFilter?: GuideFilter;
  eachFilterPickOnlyOne?: boolean;
  /** No guide at all when a filter finds nothing. */
  guideOnlyWhenFilterListMatch?: boolean;
  /** Has the last word on the elements and on what is said about them. */
  generateGuideObjFunc?: (nodes: GuideNode[]) => GuideNode[];
  maxGuideNodesCount?: number;
  onGuideEnd?: (nodes: GuideNode[]) => void;
}

const registered = new Map<number, GuideNode>();
let lastKey = 0;
let currentPage = '';
/** While elements are chosen and while they are shown. */
let isBusy = false;
let closeGuide: (() => void) | undefined;

async function filterNodes(nodes: GuideNode[], passes: (node: GuideNode) => Promise<boolean>) {
  const passed = await Promise.all(nodes.map(passes));
  return nodes.filter((_, index) => passed[index]);
}

async function chooseNodes(options: GuideOptions) {
  const { filterList = [], commonFilter, eachFilterPickOnlyOne = true, generateGuideObjFunc } = options;
  const { guideOnlyWhenFilterListMatch = true, maxGuideNodesCount = 12 } = options;
  let nodes = guideManager.guideNodeListAll.filter(({ guidePage }) => guidePage && guidePage === currentPage);
  if (commonFilter)
    nodes = await filterNodes(nodes, node => isNodeItemValidWitCommonFilter(commonFilter, node));
  if (filterList.length > 0) {
    const taken: GuideNode[] = [];
    for (const filter of filterList) {
      const found = await filterNodes(nodes, node => isNodeItemValid(filter, node));
      const picked = eachFilterPickOnlyOne ? found.slice(0, 1) : found;
      for (const node of picked) taken.push(Object.assign(node, filter.init));
    }
    nodes = taken;
  }
  if (generateGuideObjFunc) nodes = generateGuideObjFunc(nodes);
  else if (guideOnlyWhenFilterListMatch && nodes.length < filterList.length) return [];
  if (nodes.length > maxGuideNodesCount)
    console.error(`引导节点过多:${nodes.length}，超过${maxGuideNodesCount}，请检查筛选条件`);
  return nodes.slice(0, maxGuideNodesCount);
}

/** Knows the marked elements on the screen, and leads the user from one to the next. */
export const guideManager = {
  /** In the order in which they were drawn. */
  get guideNodeListAll() {
    return [...registered.values()];
  },

  /** Gives what takes the element out again. */
  addElement(node: GuideNode) {
    const key = ++lastKey;
    registered.set(key, { ...node, guidePage: node.guidePage || currentPage || undefined });
    return () => guideManager.dispose(key);
  },

  dispose(key: number) {
    registered.delete(key);
  },

  /** Names the page on the screen. A guide of another page ends. */
  updateCurGuidePage(page: string) {
    if (page !== currentPage) closeGuide?.();
    currentPage = page;
  },

  async startGuide(options: GuideOptions = {}) {
    if (isBusy) return;
    isBusy = true;
    const page = currentPage;
    let nodes: GuideNode[] = [];
    try {
      nodes = await chooseNodes(options);
    } finally {
      // The user may have gone on meanwhile.
      if (nodes.length === 0 || page !== currentPage) isBusy = false;
    }
    if (!isBusy) return;

    const { focusAnimeType, backCloseAble, onlyConfirmCloseModal, onEachNodeGuideEnd, onGuideEnd } = options;
    const steps = { focusAnimeType, backCloseAble, onlyConfirmCloseModal, onEachNodeGuideEnd };
    const close = () => {
      isBusy = false;
      closeGuide = undefined;
      Portal.remove(key);
    };
    closeGuide = close;
    const key = Portal.add(
      <GuideView
        {...steps}
        guideNodeList={nodes}
        onClose={() => {
          close();
          onGuideEnd?.(nodes);
        }}
      />,
      () => {
        if (closeGuide === close) close();
      },
    );
  },
};

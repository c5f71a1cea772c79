/*
 * Demonstrates two ways of leading users through a page: a step-by-step guide that points at
 * elements, and a mask with full-screen hints. For the first, the components inside GuideProvider
 * are the targets, and the buttons below launch the steps in options through the shared
 * guideManager. For the second, GuideMask works with a storage key that a button clears before
 * mounting the mask again.
 */
import { useState } from 'react';
import { removeItem } from '#/platform/storage';
import { Button } from '#/ui/common/Button';
import { Filter } from '#/ui/common/filter/Filter';
import type { FilterData } from '#/ui/common/filter/model/types';
import { GuideMask } from '#/ui/common/guide/GuideMask';
import { GuideProvider } from '#/ui/common/guide/GuideWrapper';
import { type GuideOptions, guideManager } from '#/ui/common/guide/guideManager';
import { Text, View } from '#/ui/common/primitives';
import { Quotas } from '#/ui/common/quotas/Quotas';
import { Tools } from '#/ui/sales/cards/Tools';
import { Sample } from './Sample';

const quotas = [
  { name: '今日下单额', name_en: 'order_amount', format: '12.86万' },
  { name: '下单商户', name_en: 'merchants', format: '36' },
  { name: '拜访次数', name_en: 'visits', format: '8' },
];
/**
 * jump_content is built from the position, so the fourth tool gets 'tool3', the elementKey the
 * last guide step names. Reordering the texts would point that step at another tool.
 */
const tools = ['取货', '送货', '交款', '抢单'].map((text, index) => ({
  text,
  jump_content: `tool${index}`,
  image: `/gateway/images/icon/task${index}.png`,
}));
const filter: FilterData = {
  line: { type: 'flat_filter', label: '线路', data: { key: 'line', menu: [{ key: 1, label: '城东一线' }] } },
  shift: { type: 'flat_filter', label: '班次', data: { key: 'shift', menu: [{ key: 1, label: '早班' }] } },
};

/**
 * The element keys have to match the data above: 'merchants' is a name_en in quotas and 'tool3' a
 * jump_content in tools. The filter step names no key.
 */
const options: GuideOptions = {
  filterList: [
    {
      elementType: 'store-quota',
      elementKey: 'merchants',
      init: { title: '下单商户', desc: '今天下过单的商户数量，点开可以查看名单。', btnName: '下一步' },
    },
    { elementType: 'filter', init: { desc: '在这里按线路和班次筛选。', btnName: '下一步' } },
    {
      elementType: 'tools-item',
      elementKey: 'tool3',
      init: { title: '抢单', desc: '附近的新订单都在这里。' },
    },
  ],
  onGuideEnd: console.log,
};

function start(focusAnimeType: string) {
  // 'gallery' must equal the guidePage given to GuideProvider. The page is set before the guide
  // starts, and spreading options into a new object leaves the shared one without a
  // focusAnimeType.
  guideManager.updateCurGuidePage('gallery');
  guideManager.startGuide({ ...options, focusAnimeType });
}

/**
 * Used both for removal and as the mask's maskKey; if the two differed, the button would clear the
 * wrong entry.
 */
const MASK = 'gallery.guideMask';
const pages = ['长按商户名称可以复制', '向左滑动查看更多指标'].map(text => (
  <Text key={text} style={{ marginTop: 200, fontSize: 18, textAlign: 'center', color: '#FFFFFF' }}>
    {text}
  </Text>
));

/** What leads users through a page that is new to them. */
export default function Guides() {
  // Serves as the key of GuideMask, so raising it unmounts the old mask and mounts a fresh one.
  // This happens after removeItem has resolved, so the new mask starts with the entry already
  // gone.
  const [round, setRound] = useState(0);
  return (
    <>
      <Sample name="GuideWrapper, guideManager">
        <GuideProvider guidePage="gallery">
          <Filter data={filter} />
          <Quotas data={quotas} />
          <Tools data={tools} />
        </GuideProvider>
        <Button onPress={() => start('none')}>开始引导</Button>
        <Button onPress={() => start('transform')}>开始引导 transform</Button>
      </Sample>
      <Sample name="GuideMask">
        <View style={{ height: 420 }}>
          <Button onPress={() => removeItem(MASK).then(() => setRound(round + 1))}>再看一次</Button>
          <GuideMask key={round} viewArr={pages} maskKey={MASK} />
        </View>
      </Sample>
    </>
  );
}

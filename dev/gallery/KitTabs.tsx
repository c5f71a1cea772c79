import { useState } from 'react';
import { Countdown } from '#/ui/common/Countdown';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { Text, View } from '#/ui/common/primitives';
import { RunningLamp } from '#/ui/common/RunningLamp';
import { Tabs } from '#/ui/common/tabs/Tabs';
import { Sample } from './Sample';

const report = (...told: unknown[]) => console.log(...told);

const goods = ['全部', '蔬菜', '水果', '肉禽蛋', '米面粮油', '调料', '酒水饮料', '日用百货'];

/** Keeps the active tab as pages do, and shows it. */
function KeptByPage() {
  const [active, setActive] = useState(0);
  return (
    <>
      <Tabs tabs={goods} activeTab={active} scrollEnable onChange={(_, index) => setActive(index)} />
      <Text
        style={{ fontSize: 12, color: '$text_color_sub' }}
      >{`第 ${active + 1} 个：${goods[active]}`}</Text>
    </>
  );
}

const soon = Date.now() + (125 * 60 + 3) * 60_000;

const white = { color: '$text_color_revert' };

const notices = ['今日 18 点后一号仓暂停收货', '雨天路滑，请保持车距', '交款前请核对现金'];

export default function KitTabs() {
  return (
    <>
      <Sample name="Tabs: two, with a separator">
        <Tabs
          tabs={['取件任务', '返仓交货']}
          underlineWidth={40}
          showSeperator
          onPress={report}
          onTabChangeAnimationEnd={report}
        />
      </Sample>
      <Sample name="Tabs: five share the width, the others are reached by scrolling">
        <KeptByPage />
      </Sample>
      <Sample name="Tabs: as wide as their labels, with the line under the label">
        <Tabs
          tabs={goods.map(label => ({ label, value: label }))}
          autoWidth
          scrollEnable
          underlineType="underLabel"
          underlineWidth={0}
          renderExtra={(index, _, isActive) =>
            index === 1 && (
              <CommonIcon name="ic_triangle_down" size={12} color={isActive ? '$primary_color' : undefined} />
            )
          }
          right={<CommonIcon name="ic_search" size={20} style={{ margin: 12 }} />}
        />
      </Sample>
      <Sample name="Tabs: capsules">
        <Tabs type="capsule" tabs={goods} activeTab={1} />
        <Tabs
          type="capsule"
          tabs={['今天', '本周', '本月']}
          itemHeight={32}
          backgroundColor="$page_bg_color"
          styles={{ inactiveItemBoxStyle: { borderColor: 'transparent' } }}
        />
      </Sample>
      <Sample name="Countdown: plain, with its units, with milliseconds">
        <View style={{ gap: 8, padding: 8, borderRadius: 4, backgroundColor: '$primary_color' }}>
          <Countdown time={soon} />
          <Countdown time={soon} showDays seperate={{ d: '天', h: '时', m: '分', s: '秒' }} />
          <Countdown time={soon} showMillisecond interval={50} styles={{ milliseconTextStyle: white }} />
        </View>
      </Sample>
      <Sample name="RunningLamp: rolling, rolling down with icons, one line">
        <View style={{ gap: 8 }}>
          <RunningLamp
            data={notices}
            height={28}
            renderEnd={() => <CommonIcon name="ic_arrow_right" size={14} />}
            onClick={report}
          />
          <RunningLamp
            data={notices}
            height={28}
            direction="down"
            headers={notices.map(notice => (
              <CommonIcon key={notice} name="ic_notice" size={14} style={{ marginRight: 4 }} />
            ))}
          />
          <RunningLamp horizontal data={notices} width={351} height={28} onClick={report} />
        </View>
      </Sample>
    </>
  );
}

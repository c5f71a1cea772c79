/*
 * Shows notices, segmented controls, tabs and carousels in the variants their props allow.
 * WithPanes and CityTabs wrap Tabs with fixed titles, so that a sample passes just the props it is
 * about. Slides does the same for the carousel and adds two texts that move it through a ref. The
 * tabs and carousels keep their own position; the page holds no state.
 */
import { type ReactNode, useRef } from 'react';
import { Text, View } from 'react-native';
import { SegmentedControl } from '#/ui/base/SegmentedControl';
import { Tab } from '#/ui/base/Tabs/Tab';
import { Tabs, type TabsProps } from '#/ui/base/Tabs/Tabs';
import { Carousel, type CarouselHandle } from '#/ui/common/carousel/Carousel';
import { CarouselItem } from '#/ui/common/carousel/CarouselItem';
import { NoticeBar } from '#/ui/common/noticeBar/NoticeBar';
import { Sample } from './Sample';

/**
 * Read by the same index as tasks in Pane, so both lists need the same length. The carousel also
 * uses the colours as keys, so they must differ from one another.
 */
const colors = ['#BAE7FF', '#D9F7BE', '#FFD8BF', '#D3ADF7'];
const tasks = ['待取货', '配送中', '已完成', '异常'];

/**
 * Without a height the pane is sized by flex alone. The column sample passes 90, and four such
 * panes make 360, more than the 164 that WithPanes gives to the whole control.
 */
const Pane = ({ index, height }: { index: number; height?: number }) => (
  <View style={{ flex: 1, height, backgroundColor: colors[index], padding: 16 }}>
    <Text>{`${tasks[index]}的任务`}</Text>
  </View>
);

/**
 * Takes paneHeight out of the props so that it does not reach Tabs. The style comes after the
 * spread, so the height of 164 wins over a style from the caller. The badge is shown on the second
 * tab.
 */
const WithPanes = ({ paneHeight, ...props }: TabsProps & { paneHeight?: number }) => (
  <Tabs {...props} style={{ height: 164 }}>
    {tasks.map((title, index) => (
      <Tab key={title} title={title} showBadge={index === 1} badgeText={12}>
        <Pane index={index} height={paneHeight} />
      </Tab>
    ))}
  </Tabs>
);

const cities = ['上海', '北京经济技术开发区', '广州', '深圳', '杭州', '南京', '武汉', '成都', '重庆'];

/**
 * Here isScroll stands before the spread, so a caller can switch it off, unlike the fixed style in
 * WithPanes.
 */
const CityTabs = (props: TabsProps) => (
  <Tabs isScroll {...props}>
    {cities.map(city => (
      <Tab key={city} title={city} />
    ))}
  </Tabs>
);

/**
 * One prop decides three things: 'line' loops with its indicators at the bottom, 'circle' stops at
 * the ends with them at the bottom right.
 */
function Slides({ type }: { type: 'line' | 'circle' }) {
  // Empty until the carousel is mounted, hence the optional calls to prev and next.
  const carousel = useRef<CarouselHandle>(null);
  return (
    <>
      <Carousel
        ref={carousel}
        loop={type === 'line'}
        height={120}
        indicatorsType={type}
        indicatorsPosition={type === 'line' ? 'bottom' : 'bottom-right'}
      >
        {colors.map((backgroundColor, index) => (
          <CarouselItem
            key={backgroundColor}
            style={{ backgroundColor }}
            onPress={() => console.log('pressed', index)}
          >
            <Text>{`第 ${index + 1} 页`}</Text>
          </CarouselItem>
        ))}
      </Carousel>
      <View style={{ flexDirection: 'row', gap: 24, padding: 12 }}>
        <Text onPress={() => carousel.current?.prev()}>上一页</Text>
        <Text onPress={() => carousel.current?.next()}>下一页</Text>
      </View>
    </>
  );
}

/** Pages are as wide as the window. */
const Wide = ({ children }: { children: ReactNode }) => (
  <View style={{ marginHorizontal: -12 }}>{children}</View>
);

/**
 * Used for two notices: one left to its default scrolling, one with scrolling off and wrapping on.
 */
const long = '受台风影响，浦东一号仓今日十八时起暂停收货，请各位司机提前安排路线';

/**
 * Samples inside Wide get a margin of -12, which cancels the padding that Sample puts around its
 * children.
 */
export default function TabsPage() {
  return (
    <>
      <Sample name="NoticeBar">
        <NoticeBar text="今日天气晴，注意防暑" />
        <NoticeBar
          text={long}
          type="error"
          leftIcon="icon_infomation_outlined"
          rightIcon="icon_right_outlined"
        />
        <NoticeBar text={long} type="success" scrollable={false} wrapable />
        <NoticeBar
          text={['一号仓恢复收货', '二号仓今日休息', '请按时签到']}
          type="warning"
          scrollDirection="vertical"
          rightIcon="icon_wrong_outlined"
        />
      </Sample>
      <Sample name="SegmentedControl">
        <SegmentedControl data={['日', '周', '月']} selectedIndex={1} />
        <SegmentedControl data={['全部任务', '我的任务']} radius={16} />
      </Sample>
      <Sample name="Tabs, panes side by side">
        <Wide>
          <WithPanes />
        </Wide>
      </Sample>
      <Sample name="Tabs, panes in a column">
        <WithPanes panes="column" paneHeight={90} />
      </Sample>
      <Sample name="Tabs, only the active pane">
        <WithPanes panes="single" type="capsule" />
      </Sample>
      <Sample name="Tabs, scrolling titles">
        <CityTabs />
        <CityTabs type="capsule" selectedIndex={1} />
        <CityTabs type="capsule" capsuleWidthType="block" capsuleWidth={80} />
      </Sample>
      <Sample name="Carousel">
        <Wide>
          <Slides type="line" />
          <Slides type="circle" />
        </Wide>
      </Sample>
    </>
  );
}

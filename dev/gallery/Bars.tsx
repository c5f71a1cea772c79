/*
 * Shows navigation bars, floating buttons, tab bars and badges in their variants, side by side.
 * Nearly everything is fixed data; the chosen tab is the one piece of state, and it lives in Tabs.
 * Presses that have a handler write a word to the console.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { Badge, type BadgeProps } from '#/ui/base/Badge';
import { FloatingButton } from '#/ui/base/FloatingButton';
import { Icon } from '#/ui/base/icons/Icon';
import type { IconName } from '#/ui/base/icons/iconSvgMap';
import { NavBar } from '#/ui/base/NavBar';
import { Tabbar, TabbarItem } from '#/ui/base/Tabbar';
import { Sample } from './Sample';

/**
 * Called while drawing, it returns the actual handler. So press('left') logs "left" on a press and
 * ignores the event it is given.
 */
const press = (what: string) => () => console.log(what);

/**
 * Covers no text, zero, one and two digits, a number above its limit (120 against 99), a word, and
 * no border. Entries must differ, because their JSON serves as the React key: { text: 8 } becomes
 * {"text":8}, and a second one like it would clash.
 */
const badges: BadgeProps[] = [
  {},
  { text: 0 },
  { text: 8 },
  { text: 42 },
  { text: 120, overflowCount: 99 },
  { text: '新品' },
  { text: 5, border: false },
];

/**
 * A name is at once key, value and caption, so it has to be unique.
 */
const items: { name: string; icon: IconName }[] = [
  { name: '首页', icon: 'icon_home_outlined' },
  { name: '订单', icon: 'icon_file_outlined' },
  { name: '我的', icon: 'icon_user_outlined' },
];

/**
 * Each use keeps its own page, so switching one bar leaves the other alone. The initial value must
 * equal one of the names in items, or no tab would match it.
 */
function Tabs(props: { activeColor?: string }) {
  const [page, setPage] = useState('首页');
  return (
    <Tabbar value={page} onChange={setPage} {...props}>
      {items.map(({ name, icon }) => (
        <TabbarItem key={name} name={name} icon={icon}>
          {name}
        </TabbarItem>
      ))}
    </Tabbar>
  );
}

export default function Bars() {
  return (
    <>
      <Sample name="NavBar">
        <View style={{ gap: 12, marginHorizontal: -12, paddingVertical: 12, backgroundColor: '#F5F5F5' }}>
          <NavBar
            title="取货任务"
            leftArrow
            rightText="历史"
            onPressLeft={press('left')}
            onPressRight={press('right')}
          />
          <NavBar
            title="名字很长的供应商需要截断"
            subTitle="朝阳区 · 3 个订单"
            leftArrow
            rightEllipsis
            border
          />
          <NavBar title="深色背景" subTitle="副标题" leftText="取消" rightEllipsis bgColor="#15BB5C" />
          <NavBar
            title="小写白色"
            bgColor="#ffffff"
            rightSlot={<Text style={{ color: '#15BB5C' }}>自定义</Text>}
            leftSlot={<Icon icon="icon_wrong_outlined" size={24} />}
          />
        </View>
      </Sample>
      <Sample name="FloatingButton">
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 24, paddingBottom: 8 }}>
          {(['dark', 'light'] as const).map(type => {
            // Built once per type and put into both buttons below. The colour contrasts with the
            // type: white for dark, near black for light.
            const icon = (
              <Icon icon="icon_home_outlined" size={20} color={type === 'dark' ? '#FFFFFF' : '#262626'} />
            );
            return (
              <View key={type} style={{ flexDirection: 'row', alignItems: 'center', gap: 24 }}>
                <FloatingButton type={type} sizeType="block" onPress={press(type)}>
                  {icon}
                </FloatingButton>
                <FloatingButton type={type} text="购物车" onPress={press(type)}>
                  {icon}
                </FloatingButton>
              </View>
            );
          })}
        </View>
      </Sample>
      <Sample name="Tabbar">
        <Tabs />
        <Tabs activeColor="#FF9600" />
      </Sample>
      <Sample name="Badge">
        <View style={{ flexDirection: 'row', gap: 25, paddingTop: 4 }}>
          {badges.map(badge => (
            <View key={JSON.stringify(badge)} style={{ width: 24, height: 24, backgroundColor: '#D9D9D9' }}>
              <Badge {...badge} style={{ position: 'absolute', top: -8, right: 4 }} />
            </View>
          ))}
        </View>
      </Sample>
    </>
  );
}

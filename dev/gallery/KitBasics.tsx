/*
 * Shows the basic parts of the common kit: navigation bars, buttons, icons, a grid and a page
 * frame. KitBasics is stateless and renders fixed props, with presses going to the console where a
 * handler is given. The button samples are generated from types, each on a ground chosen through
 * forColouredGround, and the icon samples from the keys of commonIcons. Caption labels both.
 * Colours starting with '$' are theme names passed to the kit's own Text and View, not to React
 * Native's.
 */
import type { ReactNode } from 'react';
import { Button, type ButtonProps } from '#/ui/common/Button';
import { ConfirmBtns } from '#/ui/common/ConfirmBtns';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import type { CommonIconName } from '#/ui/common/icons/names';
import { commonIcons } from '#/ui/common/icons/names';
import { Grid } from '#/ui/common/layout/Grid';
import { NavigationBar } from '#/ui/common/layout/NavigationBar';
import { PageView } from '#/ui/common/layout/PageView';
import { Text, View } from '#/ui/common/primitives';
import { Sample } from './Sample';

/**
 * NonNullable removes the undefined that comes with an optional prop. A misspelt type fails to
 * compile, but a type added to Button later has to be added here by hand. Each entry serves as
 * React key, prop and caption, so none may repeat.
 */
const types: NonNullable<ButtonProps['type']>[] = [
  'primary',
  'normal',
  'disabled',
  'disabled-above-colored',
  'ghost-primary',
  'ghost-primary-disabled',
  'ghost-normal',
  'ghost-normal-disabled',
  'finished',
  'ghost-finished',
];
/**
 * These types get the primary colour behind them instead of the page background. The array is
 * inferred as string[], which lets includes accept any button type but also means a typo here goes
 * unnoticed by the compiler and just leaves that button on the plain ground.
 */
const forColouredGround = ['disabled-above-colored', 'ghost-normal', 'ghost-normal-disabled'];

/**
 * Declares no parameters, so it fits handlers of any signature, but it also hides what was passed:
 * pressing a Grid cell does not log which one.
 */
const press = () => console.log('pressed');

/**
 * Limited to one line, so a long name such as 'ghost-primary-disabled' is cut off rather than
 * making its cell taller than its neighbours.
 */
function Caption({ children }: { children: ReactNode }) {
  return (
    <Text style={{ fontSize: 9, color: '$text_color_sub', textAlign: 'center' }} numberOfLines={1}>
      {children}
    </Text>
  );
}

export default function KitBasics() {
  // Icon cells are 20% wide, five to a row, and slice(3) drops the 'ic_' prefix, so 'ic_camera'
  // reads 'camera'. The four arrow cells show one drawing in four directions and continue the same
  // wrapping row; as a separate array, their keys cannot clash with the icon names. The sample
  // page gets a fixed height of 60 and an explicit undefined flex, which overrides a flex set
  // earlier if the styles are merged.
  return (
    <>
      <Sample name="NavigationBar">
        <View style={{ gap: 12 }}>
          <NavigationBar title="取货任务" right="历史记录" onBack={press} onPressRight={press} />
          <NavigationBar title="取货任务" type="primary" right="扫码" onPressRight={press} />
          <NavigationBar
            type="light"
            title="名字很长的供应商需要在标题里换成两行才能显示完整"
            numberOfTitleLines={2}
            titleStyle={{ fontSize: 14 }}
            left="取消"
            showBottomBorder={false}
            background={<View style={{ flex: 1, backgroundColor: '$waiting_color' }} />}
          />
        </View>
      </Sample>
      <Sample name="Button">
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
          {types.map(type => (
            <View
              key={type}
              style={{
                width: 167,
                padding: 8,
                gap: 4,
                backgroundColor: forColouredGround.includes(type) ? '$primary_color' : '$page_bg_color',
              }}
            >
              <Button type={type} onPress={press}>
                确认取货
              </Button>
              <Caption>{type}</Caption>
            </View>
          ))}
          <Button style={{ width: 100, height: 32 }} radius={16} textStyle={{ fontSize: 13 }}>
            小按钮
          </Button>
          <Button style={{ width: 120 }} numberOfLines={2}>
            两行文字的按钮，第二行在这里
          </Button>
          <Button style={{ width: 60 }}>
            <CommonIcon name="ic_camera" size={24} color="$text_color_revert" />
          </Button>
        </View>
      </Sample>
      <Sample name="ConfirmBtns">
        <ConfirmBtns />
        <ConfirmBtns leftLabel="重置" rightLabel="确认" rightDisable rightType="disabled" />
      </Sample>
      <Sample name="Grid">
        <Grid
          data={['取货', '送货', '交款', '抢单', '考勤']}
          onPress={press}
          renderItem={name => (
            <View style={{ alignItems: 'center', gap: 6, paddingVertical: 4 }}>
              <CommonIcon name="ic_list" size={24} color="$primary_color" />
              <Text style={{ fontSize: 13, color: '$text_color' }}>{name}</Text>
            </View>
          )}
        />
      </Sample>
      <Sample name="CommonIcon">
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', rowGap: 14 }}>
          {(Object.keys(commonIcons) as CommonIconName[]).map(name => (
            <View key={name} style={{ width: '20%', alignItems: 'center', gap: 4 }}>
              <CommonIcon name={name} size={24} />
              <Caption>{name.slice(3)}</Caption>
            </View>
          ))}
          {(['top', 'left', 'bottom', 'right'] as const).map(arrow => (
            <View key={arrow} style={{ width: '20%', alignItems: 'center', gap: 4 }}>
              <CommonIcon name="ic_arrow_up" arrow={arrow} size={24} color="$primary_color" />
              <Caption>{arrow}</Caption>
            </View>
          ))}
        </View>
      </Sample>
      <Sample name="PageView">
        <PageView
          safe
          style={{ height: 60, flex: undefined, alignItems: 'center', justifyContent: 'center' }}
        >
          <Text style={{ color: '$text_color' }}>页面</Text>
        </PageView>
      </Sample>
    </>
  );
}

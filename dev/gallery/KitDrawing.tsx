/*
 * Renders a gallery page of drawing and display widgets, with fixed props that cover ordinary,
 * extreme and omitted values. The page component holds no state; the one ref belongs to a small
 * wrapper that restarts the number animation. Presses and slider reports flow out through a shared
 * console logger, and none of the reported values is kept or fed back into the props. Style
 * objects at the top are shared between samples, while small helper components supply the slider
 * marks and the content of the floating button. The watermark and the draggable button come last,
 * beside the samples instead of inside one.
 */
import { useRef } from 'react';
import { Button } from '#/ui/common/Button';
import { DragFloatView, type FloatSide } from '#/ui/common/DragFloatView';
import { CellRow } from '#/ui/common/display/CellRow';
import { CountBadge } from '#/ui/common/display/CountBadge';
import { CountUp, type CountUpHandle } from '#/ui/common/display/CountUp';
import { Tip } from '#/ui/common/display/Tip';
import { AreaProgress } from '#/ui/common/drawing/AreaProgress';
import { LinearGradientView } from '#/ui/common/drawing/LinearGradientView';
import { PercentRing } from '#/ui/common/drawing/PercentRing';
import { WaterMark } from '#/ui/common/drawing/WaterMark';
import { DisableMask } from '#/ui/common/layout/DisableMask';
import { HorizontalInset, VerticalSpace } from '#/ui/common/layout/spaces';
import { Text, View } from '#/ui/common/primitives';
import { SeekBar } from '#/ui/common/sliders/SeekBar';
import { StepSeekBar } from '#/ui/common/sliders/StepSeekBar';
import { Sample } from './Sample';

/**
 * Takes any number of arguments, so it can be handed over directly as onTouchEnd or onChange and
 * logs whatever those callbacks pass. Wrapped in an arrow, as in tell('help'), it logs a fixed
 * word in place of the press arguments.
 */
const tell = (...report: unknown[]) => console.log(...report);
/**
 * `as const` keeps 'row', 'wrap' and 'center' as literal types; without it TypeScript would widen
 * them to string, which a style prop with a fixed set of values rejects. Several samples share the
 * object, so a change here moves them all.
 */
const row = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 } as const;

/**
 * Stands first in a style array, as in [caption, { marginBottom: 6 }], so that a tag can add its
 * own margin and leave the shared part alone.
 */
const caption = { fontSize: '$font_size_hint', color: '$text_color_sub' } as const;

/**
 * Serves as start and end mark of both sliders. The caller formats the text: SeekBar appends 元 to
 * the number, StepSeekBar hands over the step's own label. The radius of 11 is half the side of
 * 22, which makes the box a circle, and the fixed width of 60 keeps a long label from widening the
 * mark.
 */
function Knob({ label }: { label: string }) {
  return (
    <View style={{ width: 60, paddingTop: 10, gap: 4, alignItems: 'center' }}>
      <View
        style={{
          width: 22,
          height: 22,
          borderWidth: 2,
          borderRadius: 11,
          borderColor: '$primary_color',
          backgroundColor: '$container_bg_color',
        }}
      />
      <Text style={{ fontSize: '$font_size_tag', color: '$primary_color' }}>{label}</Text>
    </View>
  );
}

/**
 * Only 'left' is tested, so a missing position reads as right. The page renders this without the
 * prop, which agrees with the starting side horizontal: 'right'; any other side has to come from
 * the parent.
 */
function Floating({ position }: { position?: FloatSide }) {
  return (
    <Button style={{ width: 84, height: 40 }} radius={20} onPress={() => tell('floating')}>
      {position === 'left' ? '在左边' : '在右边'}
    </Button>
  );
}

/**
 * Keeps the ref in a component of its own, so KitDrawing needs no hook. The button replays the
 * count by calling the handle, not by changing a prop, so a replay does not re-render this
 * component.
 */
function Counting() {
  // Null until CountUp has mounted, hence the `?.` at the press: without a handle the press does
  // nothing.
  const count = useRef<CountUpHandle>(null);
  return (
    <View style={row}>
      <CountUp
        ref={count}
        finalValue={1234}
        duration={2000}
        autoAnimating
        loadOneTime={false}
        style={{ width: 80, fontSize: '$font_size_st', fontWeight: 'bold', color: '$primary_color' }}
      />
      <Button style={{ width: 80, height: 32 }} onPress={() => count.current?.startAnimation()}>
        再数一次
      </Button>
    </View>
  );
}

/**
 * The 68% inside the second ring is a child written by hand and must change together with
 * percent={0.68}. The other rings include 1.2, which is above a full circle, and one with no
 * percent. AreaProgress takes one name more than it has limits: 30, 60 and 90 cut the scale into
 * four spans, and 68 lies in the third.
 */
export default function KitDrawing() {
  // The first DisableMask relies on its default and the second passes disable={false}, so 'never'
  // in the console shows that a press got through the first. Mapped badges and tips use their own
  // data as `key`, so those values must stay distinct.
  return (
    <>
      <Sample name="PercentRing">
        <View style={row}>
          <PercentRing percent={0.25} size={56} strokeWidth={3} />
          <PercentRing percent={0.68}>
            <Text style={{ fontSize: '$font_size_xl', fontWeight: 'bold', color: '$text_color' }}>68%</Text>
          </PercentRing>
          <PercentRing percent={1.2} size={56} strokeColor="$waiting_color" />
          <PercentRing size={56} />
        </View>
      </Sample>
      <Sample name="LinearGradientView">
        <View style={row}>
          <LinearGradientView
            style={{ width: 100, height: 48 }}
            startColor="$primary_color"
            stopColor="$primary_color | 0.2"
          />
          <LinearGradientView
            style={{ width: 160, height: 48, alignItems: 'center', justifyContent: 'center' }}
            startColor="$waiting_color"
            stopColor="$error_color"
            x2="100%"
            y2="0%"
          >
            <Text style={{ color: '$text_color_revert' }}>从左到右</Text>
          </LinearGradientView>
        </View>
      </Sample>
      <Sample name="AreaProgress">
        <AreaProgress
          curValue={68}
          valueList={[30, 60, 90]}
          areaList={['铜牌', '银牌', '金牌', '钻石']}
          renderAreaTag={name => <Text style={[caption, { marginBottom: 6 }]}>{name}</Text>}
          renderValueTag={value => <Text style={[caption, { marginTop: 6 }]}>{`${value}单`}</Text>}
        />
      </Sample>
      <Sample name="SeekBar">
        <HorizontalInset size={32}>
          <SeekBar
            max={200}
            toFixed={0}
            measureWidth={287}
            renderStartMark={value => <Knob label={`${value}元`} />}
            renderEndMark={value => <Knob label={`${value}元`} />}
            onTouchEnd={tell}
          />
        </HorizontalInset>
      </Sample>
      <Sample name="StepSeekBar">
        <HorizontalInset size={32}>
          <StepSeekBar
            steps={['当天', '3天', '一周', '两周', '一个月']}
            startPosition={1}
            measureWidth={287}
            renderStartMark={({ item }) => <Knob label={item} />}
            renderEndMark={({ item }) => <Knob label={item} />}
            onChange={tell}
          />
        </HorizontalInset>
      </Sample>
      <Sample name="CellRow">
        <View style={{ gap: 1, backgroundColor: '$page_bg_color' }}>
          <CellRow title="今日任务" icon="ic_list" iconColor="$primary_color" arrow arrowText="查看更多" />
          <CellRow
            title="收货地址"
            icon="ic_help"
            iconAlign="right"
            onIconPress={() => tell('help')}
            showLine
          />
          <CellRow title="备注" arrow="left" arrowText="请选择" onPress={() => tell('row')} />
        </View>
      </Sample>
      <Sample name="Tip">
        {['warning', 'waiting', 'primary'].map(type => (
          <Tip key={type} type={type} title="雨天路滑，请保持车距" />
        ))}
      </Sample>
      <Sample name="CountBadge">
        <View style={row}>
          {[5, 42, 100, 0].map(value => (
            <CountBadge key={value} value={value} />
          ))}
          <CountBadge showWithoutValueText dotWrap={{ width: 10, height: 10 }} />
        </View>
      </Sample>
      <Sample name="CountUp">
        <Counting />
      </Sample>
      <Sample name="DisableMask, VerticalSpace">
        <DisableMask>
          <Button onPress={() => tell('never')}>确认取货</Button>
        </DisableMask>
        <VerticalSpace />
        <DisableMask disable={false}>
          <Button onPress={() => tell('pressed')}>确认取货</Button>
        </DisableMask>
      </Sample>
      <Sample name="WaterMark, DragFloatView: over this page">
        <Text style={{ color: '$text_color' }}>水印和按钮浮在页面上方，按钮可以拖动。</Text>
      </Sample>
      <WaterMark
        open
        renderItem={() => <Text style={{ margin: 24, color: '$text_color_sub' }}>王建国 0321</Text>}
      />
      <DragFloatView initialPosition={{ bottom: 100, horizontal: 'right' }}>
        <Floating />
      </DragFloatView>
    </>
  );
}

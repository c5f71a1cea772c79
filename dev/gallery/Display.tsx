/*
 * Renders display components of the base UI kit with fixed props, grouped into named Sample blocks
 * so their variants can be compared on one screen. Display maps the module-level arrays into
 * elements and writes the remaining props inline. Timers is the part that drives a component from
 * outside, through a ref to a Countdown, while the Result button logs through press. No React
 * state is kept here, so whatever changes on screen over time comes from the components
 * themselves.
 */
import { useRef } from 'react';
import { Text, View } from 'react-native';
import { Button } from '#/ui/base/Button';
import { Countdown, type CountdownHandle } from '#/ui/base/Countdown';
import { Icon } from '#/ui/base/icons/Icon';
import { Result } from '#/ui/base/Result';
import { Col, Row } from '#/ui/base/Row';
import { Step } from '#/ui/base/Steps/Step';
import { Steps } from '#/ui/base/Steps/Steps';
import { Tag, type TagProps } from '#/ui/base/Tag';
import { WeekHeader } from '#/ui/base/WeekHeader';
import { Sample } from './Sample';

const press = () => console.log('pressed');

/**
 * Each entry is spread onto a Tag and its JSON text becomes the React key. Two entries with
 * identical props would therefore collide, and a function in an entry would be dropped from the
 * key.
 */
const tags: TagProps[] = [
  { type: 'default' },
  { type: 'light' },
  { type: 'plain' },
  { type: 'pure' },
  { radius: 'full' },
  { radius: 'right' },
  { radius: 'left' },
  { radius: 'none' },
  { radius: 6 },
  { type: 'light', icon: 'icon_check_outlined' },
  { type: 'plain', width: 48 },
];

/**
 * The titles double as React keys inside each Steps, so they must stay distinct. Numbered steps
 * show index + 1, which gives 1 to 4.
 */
const titles = ['接单', '取货', '配送', '完成'];

function Timers() {
  // The handle is read inside onPress rather than during render, because the ref is null until the
  // Countdown has mounted. The button names are also the method names looked up on the handle, so
  // `as const` keeps them as literals that can index CountdownHandle.
  const count = useRef<CountdownHandle>(null);
  // Read as milliseconds, 90_061_000 is 1 day, 1 hour, 1 minute and 1 second, so the days, hours
  // and minutes in the format each have something other than zero to show.
  return (
    <>
      <Countdown ref={count} initialTime={15_000} warningTime={10_000} />
      <View style={{ flexDirection: 'row', gap: 8 }}>
        {(['start', 'pause', 'stop', 'resume'] as const).map(name => (
          <Button key={name} size="sm" onPress={() => count.current?.[name]()}>
            {name}
          </Button>
        ))}
      </View>
      <Countdown initialTime={90_061_000} format="剩余 DD 天 HH 小时 mm 分" />
      <Countdown initialTime={3_720_000}>
        {({ minutes, seconds }) => <Text>{`自绘：${minutes} 分 ${seconds} 秒`}</Text>}
      </Countdown>
    </>
  );
}

/**
 * The solid fill makes the width and offset of a Col visible. The spans of both rows add up to 24:
 * 12 + 12, then 6 + an offset of 6 + 6 + 6.
 */
const Block = ({ text }: { text: string }) => (
  <View style={{ backgroundColor: '#15BB5C', borderRadius: 4, padding: 8 }}>
    <Text style={{ color: '#FFFFFF', textAlign: 'center' }}>{text}</Text>
  </View>
);

export default function Display() {
  // In the vertical steps, rightSlot is set for the second title and undefined for the rest, so
  // rows with and without it sit together. The left labels come from `index * 9 + 1`, giving 1,
  // 10, 19 and 28, which mixes one and two digits.
  return (
    <>
      <Sample name="Tag">
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 12 }}>
          {tags.map(tag => (
            <Tag key={JSON.stringify(tag)} {...tag}>
              限时特惠
            </Tag>
          ))}
        </View>
      </Sample>
      <Sample name="Countdown">
        <Timers />
      </Sample>
      <Sample name="Steps, flex">
        <Steps active={1}>
          {titles.map((title, index) => (
            <Step key={title} text={index + 1} title={title} subTitle="10:30" />
          ))}
        </Steps>
        <Steps active={2}>
          {titles.map(title => (
            <Step key={title} title={title} activeIcon="icon_check_outlined" />
          ))}
        </Steps>
        <Steps active={0}>
          {titles.map(title => (
            <Step key={title} title={title} />
          ))}
        </Steps>
      </Sample>
      <Sample name="Steps, left">
        <Steps active={1} layoutType="left" space={85}>
          {titles.map((title, index) => (
            <Step key={title} text={index + 1} title={title} />
          ))}
        </Steps>
      </Sample>
      <Sample name="Steps, vertical">
        <Steps active={0} direction="vertical">
          {titles.map((title, index) => (
            <Step
              key={title}
              title={title}
              subTitle="2024-05-20 10:30"
              activeIcon="icon_check_outlined"
              rightSlot={index === 1 ? <Text style={{ color: '#15BB5C' }}>查看照片</Text> : undefined}
            />
          ))}
        </Steps>
        <Steps active={1} direction="vertical">
          {titles.map((title, index) => (
            <Step
              key={title}
              text={index + 1}
              title={title}
              leftSlot={<Text>{`${index * 9 + 1} 日`}</Text>}
            />
          ))}
        </Steps>
      </Sample>
      <Sample name="WeekHeader">
        <WeekHeader firstDayOfWeek={1} />
      </Sample>
      <Sample name="Row and Col">
        <Row gutter={16}>
          <Col span={12}>
            <Block text="12" />
          </Col>
          <Col span={12}>
            <Block text="12" />
          </Col>
        </Row>
        <Row gutter={16} align="bottom">
          <Col span={6}>
            <Block text="6" />
          </Col>
          <Col span={6} offset={6}>
            <Block text="6，前空 6" />
          </Col>
          <Col span={6}>
            <Block text="6" />
          </Col>
        </Row>
      </Sample>
      <Sample name="Result">
        <View style={{ height: 360 }}>
          <Result
            img={<Icon icon="icon_right_circle_outlined" size={72} color="#15BB5C" />}
            message="提交成功，请等待审核"
            showButton
            buttonText="返回首页"
            onButtonPress={press}
          />
        </View>
      </Sample>
    </>
  );
}

/*
 * Assembles the home tab from its parts: a screen, cards drawn by template, a tool grid and banner
 * slides. Card data passes through a table of renderers that picks the component by template name,
 * and a press on a card travels back as a jump that is run against the current page. The full
 * screens open as pages of their own, while tools and slides are drawn in place and log their
 * presses.
 */
import { useContext } from 'react';
import { HomeLogo, HomeScreen } from '#/features/sales/blocks/home/HomeScreen';
import { HomeTools } from '#/features/sales/blocks/home/HomeTools';
import { runJump } from '#/features/sales/blocks/home/runJump';
import { TargetCards, type TargetRecord } from '#/features/sales/blocks/home/TargetCards';
import {
  type CardProps,
  type CardRenderers,
  TemplateCards,
} from '#/features/sales/blocks/home/TemplateCards';
import { campaignPage, Slides } from '#/features/sales/blocks/Slides';
import { imgUrl } from '#/platform/images';
import { CurrentPage } from '#/platform/navigation';
import { Text, View } from '#/ui/common/primitives';
import { PageSample, type SamplePageProps } from './PageSample';
import { Sample } from './Sample';

/**
 * One target is under way and one is reached. The percentages agree with the figures: 27 of 40 is
 * 67.5 and 40 of 40 is 100. Only the second sets style and status, so both optional fields are
 * seen present and absent.
 */
const targets: TargetRecord[] = [
  {
    target_name: '日活',
    quota_name: '今日下单商户',
    target_value_format: '40',
    current_value_format: '27',
    complete_percent: 67.5,
    unit_name: '家',
    time_format: '截止今日24:00',
    tags: ['重点'],
  },
  {
    target_name: '拜访',
    quota_name: '本周有效拜访',
    target_value_format: '40',
    current_value_format: '40',
    complete_percent: 100,
    unit_name: '次',
    time_format: '本周剩余2天',
    style: { color: '#3072F6' },
    status: 3,
  },
];

/**
 * Keys must equal the template names of the cards. The targets renderer is typed to take the array
 * that sits under data, whereas notice reads title, which sits on the entry itself, and passes its
 * whole card to onPress.
 */
const renderers: CardRenderers = {
  targets: ({ card, onPress }: CardProps<TargetRecord[]>) => <TargetCards card={card} onPress={onPress} />,
  notice: ({ card, onPress }: CardProps) => (
    <Text
      style={{ margin: 12, padding: 16, borderRadius: 8, color: '#333333', backgroundColor: '#FFFFFF' }}
      onPress={() => onPress(card)}
    >
      {card.title}
    </Text>
  ),
};

/**
 * The last entry names a template that the table above has no renderer for, so the list is also
 * tried with a card it cannot match. The first two carry a jump, one with a jump_type and one
 * without.
 */
const cards = [
  { template: 'targets', data: targets, jump_content: 'V-IRE/ViewCompass' },
  { template: 'notice', title: '今日天气：多云', jump_type: 'alert', jump_content: '出门带伞' },
  { template: 'unknown' },
];

function Home({ close }: SamplePageProps) {
  // The context may hold no page, so a press runs the jump only if there is one. It is read here,
  // inside the page being shown, so the jump starts from that page and not from the gallery.
  const page = useContext(CurrentPage);
  return (
    <HomeScreen floating={{ icon: 'icon/icon_kz_logo', place: { bottom: 120 }, onPress: close }}>
      <TemplateCards cards={cards} renderers={renderers} onPress={jump => page && runJump(page, jump)} />
    </HomeScreen>
  );
}

/**
 * Has a cover and no children, for a home screen that has nothing to list.
 */
const Covered = () => <HomeScreen cover={<HomeLogo />} />;

/**
 * Index 0 is falsy, so the first slide takes the campaign picture and the second takes
 * income_banner.
 */
const slides = ['开业礼包', '老客回访'].map((title, index) => ({
  title,
  image: imgUrl(index ? 'income_banner' : 'campaign'),
}));

/**
 * Pairs of a label and an icon suffix. The suffix completes the image path further down, so visit
 * becomes icon/icon_visit.
 */
const tools = [
  ['拜访', 'visit'],
  ['任务', 'task'],
  ['消息', 'message'],
  ['商户', 'merchant'],
  ['团队', 'team'],
];

/** What the home tabs of salespeople are made of. */
export default function BlocksHome() {
  // Tool values are index * 40, which gives 0, 40, 80, 120 and 160: a zero, two-digit and
  // three-digit numbers in one grid. A press on a slide logs the result of campaignPage for it and
  // opens nothing.
  return (
    <>
      <PageSample name="HomeScreen, TemplateCards, TargetCards" page={Home} />
      <PageSample name="HomeScreen without cards" page={Covered} />
      <Sample name="HomeTools">
        <HomeTools
          tools={tools.map(([name, icon], index) => ({
            name,
            img: imgUrl(`icon/icon_${icon}`),
            value: index * 40,
          }))}
          onPress={({ name }) => console.log(name)}
        />
      </Sample>
      <Sample name="Slides">
        <View style={{ marginHorizontal: -12 }}>
          <Slides
            slides={slides}
            width={351}
            height={100}
            onPress={index => console.log(campaignPage(slides[index]))}
          />
        </View>
      </Sample>
    </>
  );
}

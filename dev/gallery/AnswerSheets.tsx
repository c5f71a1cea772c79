/*
 * Shows questionnaires and goods cards with fixed data. The same questions feed the pop-up sheets
 * and a questionnaire within the page, and the same goods feed both the questions and the cards,
 * so a change to one constant alters several samples. Answers and presses end up in the console.
 */
import { AnswerSheetContent } from '#/ui/common/answerSheet/AnswerSheetContent';
import type { SurveyQuestion } from '#/ui/common/answerSheet/records';
import { Button } from '#/ui/common/Button';
import { Good, type GoodCardData } from '#/ui/common/cards/Good/Good';
import type { GoodTileData } from '#/ui/common/cards/Good/GoodVertical';
import { KZModal } from '#/ui/common/KZModal';
import { Grid } from '#/ui/common/layout/Grid';
import { Text, View } from '#/ui/common/primitives';
import { KZModal as SalesModal } from '#/ui/sales/KZModal';
import { Sample } from './Sample';

/**
 * Starts at the root, so whatever serves the gallery has to answer this path too.
 */
const carrot = '/gateway/images/goods/carrot.png';

const tag = (name: string, bg_color: string) => ({ name, style: { bg_color, font_color: '#FFFFFF' } });

/**
 * The base for several cards, which spread it first and then replace single fields, such as an
 * empty time or an image that can't load. The prices agree with the text: 13.70 less 12.50 is the
 * reduction of 1.20. Nine tags of differing length give the card more than a short row to lay out.
 */
const carrots: GoodCardData = {
  time: '2024-05-06 08:30',
  status: { label: '审核中', color: '#FF9600' },
  image: carrot,
  title: '胡萝卜（当季）约 5 斤装，新鲜到货，适合凉拌和炖汤',
  mainTag: [tag('自营', '#3072F6'), tag('保价', '#30C790')],
  desc: ['￥2.60/斤x5', ' ￥12.50/袋x3'],
  price: [
    { label: '￥12.50/袋', color: '#FD615B', tags: [tag('现价', '#FD615B')], desc: '已降 1.20 元' },
    { label: '￥13.70/袋', tags: [tag('原价', '#999999')] },
  ],
  tags: ['常购', '销量第一', '次日达', '可退换', '四川产地', '冷链配送', '新品', '限时', '整件更省'].map(
    name => ({
      name,
      style: { bg_color: '#EAF1FE', font_color: '#3072F6' },
    }),
  ),
};

/**
 * The second tile leaves out desc and has imgText and behavior instead, so both shapes stand next
 * to each other in the grid and in the goods question.
 */
const tiles: GoodTileData[] = [
  { image: carrot, title: '胡萝卜（当季）约 5 斤装', desc: '￥12.50/袋' },
  { image: carrot, imgText: '明日到货', title: '小白菜', behavior: { name: '近 7 天浏览 3 次' } },
];

/**
 * Ids are places in the list, counted from 1: 见到了 gets 1, 只见到店员 2 and 没有见到 3. Conditions in
 * visibleIf refer to these numbers, so putting a name in front or changing the order changes what
 * they mean.
 */
const options = (...names: string[]) => names.map((optionName, index) => ({ id: index + 1, optionName }));

/**
 * The questions form a chain through visibleIf, which names an earlier uniqueKey in braces. The
 * second one's condition holds for answers 1 and 2 of the first, but not for 3, 没有见到. The third
 * one's holds once 蔬菜, option 1 of the second, is chosen. In the second question, options() hands
 * out ids 1 to 4 and the written ones start at 8; more than seven generated names would run into
 * them.
 */
const questionList: SurveyQuestion[] = [
  {
    uniqueKey: 'visit',
    showType: 'radio',
    question: '今天见到老板了吗？',
    questionOptionResponse: options('见到了', '只见到店员', '没有见到'),
  },
  {
    uniqueKey: 'needs',
    showType: 'checkbox',
    question: '老板最近需要哪些商品？',
    tips: '可以选择多项，"其他" 请写明品名',
    visibleIf: '({visit} contains 1) or ({visit} contains 2)',
    questionOptionResponse: [
      ...options('蔬菜', '冻品', '米面粮油', '一次性餐具和打包盒'),
      {
        id: 8,
        optionName: '调味品',
        act: 'range',
        optionExt: { whetherRequired: 1, rangeDesc: '每周用量(瓶)' },
      },
      {
        id: 9,
        optionName: '其他',
        act: 'input',
        optionExt: { whetherRequired: 1, placeHolder: '品名和规格' },
      },
      { id: 10, optionName: '都不需要', optionExt: { whetherExclusive: 1 } },
    ],
  },
  {
    uniqueKey: 'carrot',
    showType: 'input',
    question: '老板觉得这件商品怎么样？',
    questionExt: { maxLength: 10 },
    visibleIf: '({needs} contains 1)',
    goodsInfo: { image: carrot, title: '胡萝卜（当季）约 5 斤装', desc: '￥12.50/袋' },
  },
];

/**
 * Listing the tiles twice gives four entries, of which the first and third are the same object, as
 * are the second and fourth. Nothing in their data tells such a pair apart.
 */
const goodsQuestion: SurveyQuestion = {
  uniqueKey: 'goods',
  showType: 'goodsInfo',
  question: '向老板推荐了哪些新品？',
  aggregation: [...tiles, ...tiles],
};

const title = { afterActionName: '拜访完成', showCloseBtn: true };
/**
 * Close is optional, so one handler can serve both the sheets and the questionnaire in the page,
 * whether or not there is something to close.
 */
const commit = (answers: object, close?: () => void) => {
  console.log(answers);
  close?.();
};

/**
 * Each key is also the caption of a button, and the buttons follow the order of the entries. A
 * further entry is enough to get a further button.
 */
const sheets: Record<string, () => void> = {
  从下面: () =>
    KZModal.popUpAnswerSheet({
      popupType: 'bottom',
      popupTitle: title,
      data: { questionList, questionTips: '填写后可以得到 5 积分', onCommitAction: commit },
    }),
  // Takes just the first question. It has no visibleIf, so no condition points to a question that
  // is left out.
  居中: () =>
    KZModal.popUpAnswerSheet({
      popupType: 'center',
      popupTitle: { showCloseBtn: true },
      data: { questionList: questionList.slice(0, 1), onCommitAction: commit },
    }),
  商品: () =>
    KZModal.popUpAnswerSheet({
      popupType: 'center',
      popupTitle: { showCloseBtn: true },
      data: { questionList: [goodsQuestion], commitText: '没有推荐', onCommitAction: commit },
    }),
  // The sales sheet takes another shape: showCloseBtn stands at the top, the title lies within
  // data, and questions carry a numeric id in place of a uniqueKey. There is no commit handler
  // either; the result comes through the returned promise.
  销售: () =>
    SalesModal.popUpAnswerSheet({
      showCloseBtn: true,
      data: {
        afterActionName: '拜访完成',
        questionTips: '填写后可以得到 5 积分',
        questionList: [
          {
            id: 1,
            showType: 'radio',
            question: '下次什么时候再来？',
            questionOptionResponse: options('明天', '下周', '下个月'),
          },
          {
            id: 2,
            showType: 'checkbox',
            question: '聊到了什么？',
            questionOptionResponse: options('价格', '新品', '售后', '配送时间'),
          },
        ],
      },
    }).then(console.log),
};

/** Questionnaires, and the goods that they and many lists show. */
export default function AnswerSheets() {
  // The right slot of a card is filled once with an element and once with a function that returns
  // one, so both forms are on show. The desc is likewise a list on some cards and a single string
  // on others.
  return (
    <>
      <Sample name="popUpAnswerSheet">
        <View style={{ flexDirection: 'row', gap: 8 }}>
          {Object.entries(sheets).map(([name, open]) => (
            <Button key={name} type="ghost-primary" style={{ flex: 1, height: 32 }} onPress={open}>
              {name}
            </Button>
          ))}
        </View>
      </Sample>
      <Sample name="AnswerSheetContent in a page">
        <View style={{ marginHorizontal: -12 }}>
          <AnswerSheetContent displayForm="page" data={{ questionList, onCommitAction: commit }} />
        </View>
      </Sample>
      <Sample name="Good">
        <View style={{ marginHorizontal: -12, gap: 8, backgroundColor: '$page_bg_color' }}>
          <Good
            data={{
              ...carrots,
              couponTags: [{ name: '满100减8' }, { name: '新客立减5元' }],
              behavior: { name: '近 7 天浏览 3 次', style: { font_color: '#FF9600' } },
              business: { name: '同行都在买' },
              right: <Text style={{ color: '$text_color_sub' }}>x3</Text>,
            }}
            btns={[{ label: '查看记录' }, { label: '再次调价' }]}
            onPress={() => console.log('card')}
            onPressBtn={console.log}
          />
          <Good data={{ title: '胡萝卜（当季）', desc: '￥12.50/袋', image: carrot }} />
          <Good data={{ title: '没有图片的商品', desc: '￥12.50/袋' }} alignLeftWithoutImg />
        </View>
      </Sample>
      <Sample name="Good of the sales kit">
        <View style={{ marginHorizontal: -12, gap: 8, backgroundColor: '$page_bg_color' }}>
          <Good
            tagsBelow
            data={{ ...carrots, right: () => <Text style={{ color: '$text_color_sub' }}>x3</Text> }}
            btns={[{ label: '再次调价' }]}
          />
          <Good
            tagsBelow
            data={{ ...carrots, time: '', image: 'http://localhost/missing.png' }}
            btns={[{ label: '订单日历' }, { label: '再次调价' }]}
            btnPositon="right"
            showType={{ hidePriceTag: true }}
          />
        </View>
      </Sample>
      <Sample name="Good: vertical">
        <Grid data={tiles} columns={3} renderItem={tile => <Good vertical data={tile} />} />
      </Sample>
    </>
  );
}

/*
 * Lines up the rows that forms are built from, and shows a short form as a full page. Every row is
 * controlled: the component above it holds one state value per field and passes the value and its
 * setter down. The rows on their own are never submitted, while the page checks for completeness,
 * sends its text through the service it is given and closes when that succeeds.
 */
import { useState } from 'react';
import { ChoiceCard } from '#/features/sales/blocks/choice/ChoiceCard';
import { FieldCard } from '#/features/sales/blocks/formRows/FieldCard';
import { FormPage } from '#/features/sales/blocks/formRows/FormPage';
import { GoodsCard } from '#/features/sales/blocks/formRows/GoodsCard';
import { ImageUpView } from '#/features/sales/blocks/formRows/ImageUpView';
import { InputView } from '#/features/sales/blocks/formRows/InputView';
import { type Reason, ReasonRow } from '#/features/sales/blocks/formRows/ReasonRow';
import { SpeechTextArea } from '#/features/sales/blocks/formRows/SpeechTextArea';
import { WholeNumberItem } from '#/features/sales/blocks/formRows/WholeNumberItem';
import { Stars } from '#/features/sales/blocks/Stars';
import { TouchableOpacity, View } from '#/ui/common/primitives';
import { goods } from '#dev/samples/goods';
import { PageSample, type SamplePageProps } from './PageSample';
import { Sample } from './Sample';

/**
 * Covers both shapes of a reason: one with children to choose from, and one without that stands
 * for itself.
 */
const reasons: Reason[] = [
  {
    label: '质量问题',
    value: 1,
    children: [
      { label: '变质腐烂', value: 11 },
      { label: '破损', value: 12 },
    ],
  },
  { label: '不想要了', value: 2 },
];
/**
 * Values are positions, so 原路退回 has the value 0. Code that reads the choice must not test it for
 * truthiness; whether something is chosen shows in the length of the array.
 */
const ways = ['原路退回', '余额', '优惠券'].map((label, value) => ({ label, value }));
/**
 * Read while the module loads, so the sample goods need at least one entry, or importing this
 * module would throw.
 */
const carrot = { name: goods[0].name, pic: goods[0].picture, format: '3斤 / ¥5.4' };

/**
 * Reasons, refund ways and photos are arrays that start empty, even for the refund way, where no
 * option to choose several is set. The rest are strings.
 */
function Rows() {
  const [reason, setReason] = useState<readonly Reason[]>([]);
  const [way, setWay] = useState<readonly number[]>([]);
  const [photos, setPhotos] = useState<string[]>([]);
  const [text, setText] = useState('');
  const [short, setShort] = useState('');
  // Kept as text because it is bound to an input; whoever needs a number has to convert it.
  const [seats, setSeats] = useState('12');
  return (
    <>
      <GoodsCard goods={carrot} isWhiteBar />
      <GoodsCard goods={carrot} status={{ text: '驳回原因', reason: '照片不清晰', color: '#FD615B' }} />
      <ReasonRow reasons={reasons} chosen={reason} onChange={setReason} />
      <WholeNumberItem title="座位数" value={seats} onChangeText={setSeats} />
      <ChoiceCard heading="退款方式" must options={ways} chosen={way} onChange={setWay} />
      <ImageUpView must desc="最多上传4张图片" value={photos} onChange={setPhotos} />
      <InputView must placeholder="请描述原因" value={text} onChange={setText} />
      <SpeechTextArea replaces placeholder="说出来的替换原文" value={short} onChange={setShort} />
    </>
  );
}

/**
 * Text is the one condition for completeness; the rating may stay at 0. onSubmit returns the
 * promise, so FormPage can wait for it, and a rejected one skips close and leaves the page open
 * with the words still in it.
 */
function Complaint({ close, service }: SamplePageProps) {
  const [text, setText] = useState('');
  const [rating, setRating] = useState(0);
  // A press on the stars adds one and wraps around through the remainder of 6: 0 goes to 1, 4 to
  // 5, and 5 back to 0, so the rating stays within 0 to 5. The touchable around the stars does the
  // counting, and Stars just receives the result.
  return (
    <FormPage title="我要吐槽" isComplete={text !== ''} onSubmit={() => service(text, '').then(close)}>
      <InputView must placeholder="请描述问题" value={text} onChange={setText} />
      <FieldCard title="评分">
        <TouchableOpacity onPress={() => setRating((rating + 1) % 6)}>
          <Stars star={rating} starSize={24} />
        </TouchableOpacity>
      </FieldCard>
    </FormPage>
  );
}

/** Rows of the forms that salespeople send, from top to bottom. */
export default function BlocksFormRows() {
  // The rows sit in one wrapper whose gap separates them, so they need no margins of their own
  // here, and its background makes the borders between the cards visible.
  return (
    <>
      <PageSample loads name="FormPage, FieldCard" page={Complaint} />
      <Sample name="GoodsCard, ReasonRow, WholeNumberItem, ChoiceCard, ImageUpView, InputView, SpeechTextArea">
        <View
          style={{ gap: 8, marginHorizontal: -12, paddingVertical: 8, backgroundColor: '$page_bg_color' }}
        >
          <Rows />
        </View>
      </Sample>
    </>
  );
}

/*
 * Lays out tags, progress bars and form controls, in common and sales variants, over fixed data.
 * Controls that are given their value from outside are wrapped in small components that hold it in
 * state, seed it from the props and feed changes back. The others start from defaults or
 * constants, and many just log what they report. Pictures are drawn as inline SVG, so the samples
 * need no network. The microphone of the reason selector is answered through an event that carries
 * text under the key it passed.
 */
import { type ComponentProps, useState } from 'react';
import { emit } from '#/platform/events';
import { Form, type FormTag } from '#/ui/common/forms';
import { Progress } from '#/ui/common/Progress';
import { CStyleSheet, Text, View } from '#/ui/common/primitives';
import { Tag, type TagRecord, Tags } from '#/ui/common/tags/Tag';
import { TagText } from '#/ui/common/tags/TagText';
import { WordMix } from '#/ui/common/tags/WordMix';
import { Form as SalesForm } from '#/ui/sales/Form';
import { Sample } from './Sample';

/**
 * The negative margin makes a page block 24 wider than the space its parent offers, 12 on each
 * side.
 */
const styles = CStyleSheet.create({
  page: { gap: 12, marginHorizontal: -12, paddingVertical: 12, backgroundColor: '$page_bg_color' },
  column: { gap: 12 },
});

/**
 * Builds a handler: log('tag') returns a function that prints 'tag' and then each argument as
 * JSON. Arguments have to be serialisable, because JSON.stringify throws on a cyclic object.
 */
const log =
  (name: string) =>
  (...values: unknown[]) =>
    console.log(name, ...values.map(value => JSON.stringify(value)));

/**
 * Used by position: slice(0, 2) and tags[2] feed the TagText samples and slice(0, 1) the card, so
 * reordering changes what they show. In '#FA640026' the last two digits are alpha, 0x26 = 38 of
 * 255, or about 15%.
 */
const tags: TagRecord[] = [
  { name: '加急', style: { bg_color: '$primary_color', font_color: '$text_color_revert' } },
  { name: '冷冻', style: { border_color: '#5066A7', font_color: '#5066A7' } },
  { name: '易碎', style: { bg_color: '#FA640026', font_color: '#FA6400' } },
];

/**
 * Returns a coloured rectangle with a white dot in the middle as a data URI. Encoding is needed
 * because a raw '#' from the colour would start a URL fragment and cut the image off. The path
 * covers 999 units each way and the picture's own size clips it, so width and height should not
 * exceed 999. With the default 300 by 200 the dot sits at 150, 100.
 */
const drawn = (color: string, width = 300, height = 200) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><path fill="${color}" d="M0 0h999v999H0z"/><circle cx="${width / 2}" cy="${height / 2}" r="60" fill="#fff"/></svg>`,
  )}`;
/**
 * Pictures wraps around this list with `% 5`, so that number must follow the length of the list.
 */
const colours = ['#91D5FF', '#FFC069', '#95DE64', '#FF9C6E', '#B37FEB'];

/**
 * Each key equals the position, and `key > 2` lets only the last two reasons, 3 and 4, take typed
 * text. The samples preselect [1], [0, 3] and [0, 4], so the latter two each include a reason with
 * an input.
 */
const reasons = ['车辆故障', '道路拥堵', '商户未营业', '仓库出货晚，等待超过一小时', '其他'].map(
  (label, key) => ({ key, label, inputEnabled: key > 2, placeHolder: '请说明原因', maxLength: 50 }),
);

/**
 * The incoming value is only a seed, renamed to first and '' when absent. Later changes of that
 * prop are ignored, because useState reads its argument on the first render alone.
 */
function Field({ value: first = '', ...props }: ComponentProps<typeof Form.TextInput>) {
  const [value, setValue] = useState(first);
  // value and onChange come after the spread, so they win over anything the caller passed under
  // those names.
  return <Form.TextInput {...props} value={value} onChange={setValue} />;
}

/**
 * Works like Field, but the seed may stay undefined, and the text comes back through onGetText.
 */
function Remark(props: ComponentProps<typeof Form.TextArea>) {
  const [value, setValue] = useState(props.value);
  return <Form.TextArea {...props} value={value} onGetText={setValue} onMic={log('mic')} />;
}

/**
 * Stands in for real uploading: onUpload adds a generated picture and onDelete removes one, both
 * by setting a new array. The next colour follows from the count, so three pictures are followed
 * by colours[3].
 */
function Pictures(props: ComponentProps<typeof Form.ImageSelect>) {
  const [images, setImages] = useState(props.imageArray ?? []);
  // Deletion goes by position and not by content, since two pictures can be equal: with the first
  // of three deleted, two remain and the next upload is colours[2] again.
  return (
    <Form.ImageSelect
      {...props}
      imageArray={images}
      onUpload={() => setImages([...images, drawn(colours[images.length % 5])])}
      onPress={log('picture')}
      onDelete={({ index }) => setImages(images.filter((_, at) => at !== index))}
    />
  );
}

/**
 * `key < 2` marks the first two tags as default and leaves the third unmarked.
 */
const remarkTags: FormTag[] = ['车辆', '路线', '商户态度'].map((label, key) => ({
  key,
  label,
  default: key < 2,
}));

/**
 * Starts from remarkTags but replaces the array on each change, so the constant, which the
 * TagSelect sample also reads, is left as it was.
 */
function TaggedRemark() {
  const [data, setData] = useState(remarkTags);
  // A new tag takes the current time as key, far from the small keys 0 to 2, and is numbered by
  // count: the first one added to three tags is 标签4.
  return (
    <Form.TagInput
      data={data}
      canAdd
      placeholder="请输入备注"
      onAreaChange={log('answer')}
      onTagAdd={() => setData([...data, { key: Date.now(), label: `标签${data.length + 1}` }])}
      onTagDelete={(_tag, _index, rest, done) => {
        // The remaining list arrives ready from the component, so nothing is filtered here;
        // without storing it the deleted tag would stay in data.
        setData(rest);
        // Called right after the list is handed to state, with nothing awaited between the two.
        done();
      }}
    />
  );
}

/**
 * The Progress samples differ in their base: the first gives no total and its parts add up to 100,
 * the second shows 50 of a total of 200, a quarter, and the third sets absolute with values of 40
 * and 100 on a total of 100.
 */
export default function KitForms() {
  return (
    <>
      <Sample name="Tag, Tags">
        <View style={styles.column}>
          <Tags data={tags} onPress={log('tag')} />
          <View style={{ flexDirection: 'row' }}>
            <Tag data={{ name: '没有颜色' }} textStyle={{ fontSize: 12, color: '$text_color' }} />
          </View>
        </View>
      </Sample>
      <Sample name="TagText">
        <View style={styles.column}>
          <TagText tags={tags.slice(0, 2)} lineHeight={22} style={{ fontSize: 16, color: '$text_color' }}>
            四川高原土豆，约五公斤一袋，每袋二十到二十五个，产地直发
          </TagText>
          <TagText tags={tags[2]} style={{ fontSize: 14, color: '$text_color' }} numberOfLines={1}>
            鸡蛋三十枚一板，轻拿轻放，到货后请当面清点并签字确认收货
          </TagText>
        </View>
      </Sample>
      <Sample name="WordMix">
        <WordMix
          data={[
            { wordType: 'text', content: '今日完成' },
            { wordType: 'text', content: '32单', textStyle: { color: '$primary_color', fontWeight: 'bold' } },
            { wordType: 'image', imgUrl: drawn(colours[0]) },
            { wordType: 'text', content: '超过了站点八成的同事，再送八单就能升到下一级' },
          ]}
          lineHeight={24}
          imageTopOffset={4}
        />
      </Sample>
      <Sample name="Progress">
        <View style={styles.column}>
          <Progress
            data={[
              { value: 30, style: { backgroundColor: '$primary_color' } },
              { value: 70, style: { backgroundColor: '$waiting_color' } },
            ]}
          />
          <Progress
            total={200}
            data={{ value: 50, style: { backgroundColor: '$primary_color' } }}
            style={{ backgroundColor: '$page_bg_color' }}
          />
          <Progress
            absolute
            total={100}
            style={{ marginTop: 16 }}
            data={[
              { value: 40, style: { backgroundColor: '$primary_color' } },
              { value: 100, style: { backgroundColor: '$page_bg_color' } },
            ]}
            renderTag={({ value }) => (
              <Text style={{ position: 'absolute', top: -18, right: 0, fontSize: 12, color: '$text_color' }}>
                {value}
              </Text>
            )}
          />
        </View>
      </Sample>
      <Sample name="Form.Card">
        <View style={styles.page}>
          <Form.Card title="货物照片" tags={tags.slice(0, 1)} desc="最多九张" onTagPress={log('tag')}>
            <Text style={{ paddingVertical: 12, color: '$text_color' }}>内容</Text>
          </Form.Card>
          <Form.Card title="备注" showTag={false} showLine={false} />
        </View>
      </Sample>
      <Sample name="Form.TextInput">
        <View style={{ marginHorizontal: -12 }}>
          <Field title="手机号" required="right" inputType="phone" keyboardType="numeric" />
          <Field title="银行卡" inputType="bankCard" value="6222 0212 3456" />
          <Field title="金额" inputType="amount" textAlign="right" value="12.50" />
          <Field title="姓名" value="王" error errorText="请输入全名" lineStyle={{ marginLeft: 0 }} />
          <Field title="说明" type="textarea" inputHeight={60} placeholder="请输入说明" />
        </View>
      </Sample>
      <Sample name="Form.TextArea">
        <View style={styles.column}>
          <Remark placeholder="请输入备注" />
          <Remark value="没有话筒" showIcon={false} maxLength={20} />
        </View>
      </Sample>
      <Sample name="Form.ImageSelect">
        <Pictures
          maxCount={5}
          imageExample={[
            { pic: drawn('#36A61C', 900, 600), bottom_text: '车厢全景' },
            { pic: drawn('#5066A7', 600, 900) },
          ]}
          imageArray={colours.slice(0, 3).map(colour => drawn(colour))}
          desc="请拍清楚车牌、货物和封条，照片不清楚会被退回"
        />
      </Sample>
      <Sample name="Form.Selector">
        <View style={styles.column}>
          <Form.Selector data={reasons} labelKey="label" defaultSelIndexs={[1]} onPress={log('selector')} />
          <Form.Selector
            data={reasons}
            labelKey="label"
            multi
            defaultSelIndexs={[0, 3]}
            styles={{ itemStyles: { style: { borderRadius: 16 } } }}
          />
        </View>
      </Sample>
      <Sample name="Form.SelectorInput">
        <View style={styles.page}>
          <Form.SelectorInput
            title="晚到原因"
            desc="可多选"
            data={reasons}
            defaultSelIndexs={[0, 4]}
            multiEnabled
            onSelected={log('reasons')}
            onMic={key => emit('MicEmitter', { key, text: '等了四十分钟' })}
          />
        </View>
      </Sample>
      <Sample name="Form.CheckBox">
        <View style={styles.page}>
          <Form.CheckBox
            data={['全部', '蔬菜', '水果', '冷冻食品', '米面粮油调味品', '饮料', '其他']}
            value={first}
            singleValues={[0]}
            onChange={log('check')}
          />
          <Form.CheckBox
            data={[
              { value: 'a', label: '上午' },
              { value: 'b', label: '下午' },
            ]}
            columns={2}
            multiple={false}
            type=""
          />
          <SalesForm.CheckBox data={['新品', '促销', '滞销']} value={first} />
        </View>
      </Sample>
      <Sample name="Form.TagSelect">
        <Form.TagSelect data={remarkTags} labelKey="label" selectedIndexs={[0, 2]} canAdd />
      </Sample>
      <Sample name="Form.TagInput">
        <View style={{ marginHorizontal: -12 }}>
          <TaggedRemark />
        </View>
      </Sample>
      <Sample name="Sales: TextArea, ImageSelect">
        <View style={styles.column}>
          <SalesForm.TextArea placeholder="请输入" />
          <SalesForm.ImageSelect desc="每张不超过五兆" />
        </View>
      </Sample>
    </>
  );
}

/**
 * Can stand below its use because KitForms reads it during render, when the module has already
 * been evaluated; a read at module level above this line would throw. As a constant it also gives
 * both check boxes the same array on every render. The name first inside Field is a separate,
 * local one.
 */
const first = [1];

import { replaceAt } from '#/platform/functions';
import { imgUrl } from '#/platform/images';
import { jumpTo } from '#/shell/driver/jumpTo';
import { Labels } from '#/shell/driver/widgets/Labels';
import { Grid } from '#/ui/common/layout/Grid';
import { CStyleSheet, FastImage, Text, TouchableOpacity, View } from '#/ui/common/primitives';
import { DGridOiItem } from './DGridOiItem';
import type { OiFormItem, PickUpOiData } from './records';

interface DGridOiProps {
  data: PickUpOiData;
  /** Its place on the card, handed back with every change. */
  index?: number;
  onChangeText: (line: PickUpOiData, index?: number) => void;
}

/** A goods line: picture, name, notes and the quantities. */
export function DGridOi({ data, index: place, onChangeText }: DGridOiProps) {
  const { oiName, oiImageUrl, haveWrappage, explain = [], labels = [], form = [] } = data;

  const changeItem = (changed: OiFormItem, index: number) =>
    onChangeText({ ...data, form: replaceAt(form, index, changed) }, place);

  return (
    <TouchableOpacity activeOpacity={1} style={styles.line} onPress={() => jumpTo(data)}>
      <View style={styles.picture}>
        <FastImage style={styles.image} source={{ uri: imgUrl('common/default_image', false) }} />
        {oiImageUrl ? <FastImage style={styles.image} source={{ uri: oiImageUrl }} /> : null}
      </View>
      <View style={styles.texts}>
        <Text style={styles.name}>
          {oiName}
          {haveWrappage === '1' && <Text style={styles.wrappage}>{'\u00a0\u00a0(含包装物)'}</Text>}
        </Text>
        {explain.map(({ name }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: lines of the answer, which never move
          <Text key={index} style={styles.explain}>
            {name}
          </Text>
        ))}
        {labels.length > 0 && <Labels style={styles.labels} labelsData={labels} />}
        {form.length > 0 && (
          <Grid
            data={form}
            columns={2}
            horizontalSpace={5}
            verticalSpace={4}
            style={styles.form}
            renderItem={(item, index) => (
              <DGridOiItem data={item} onChangeText={changed => changeItem(changed, index)} />
            )}
          />
        )}
      </View>
    </TouchableOpacity>
  );
}

const styles = CStyleSheet.create({
  line: { flexDirection: 'row' },
  picture: { width: 52, height: 52, marginRight: 12 },
  image: { position: 'absolute', width: 52, height: 52, borderRadius: 4 },
  texts: { flex: 1 },
  name: { fontSize: 14, lineHeight: 20, color: '$text_color' },
  wrappage: { color: '$warning_color' },
  explain: { fontSize: 14, lineHeight: 20, color: '$text_color_secondary' },
  labels: { marginTop: 4 },
  // Its rows are higher than what they show.
  form: { marginTop: 2, marginBottom: -6, paddingHorizontal: 0, paddingVertical: 0 },
});

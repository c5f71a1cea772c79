import { useState } from 'react';
import { isEmpty } from '#/platform/functions';
import { imgUrl } from '#/platform/images';
import { PhotoTaskItem } from '#/shell/driver/photos/PhotoTaskItem';
import { type PhotoTask, withPatch } from '#/shell/driver/photos/photoTask';
import { CorvelPopup } from '#/ui/common/popups/CorvelPopup';
import { CStyleSheet, FastImage, ScrollView, Text, TouchableOpacity, View } from '#/ui/common/primitives';
import { Cell } from '#/ui/common/rows/cells';
import { Stepper } from '#/ui/common/Stepper';
import type { ServiceReason } from '../greenChannel/records';
import type { QualityGoods } from './records';

export interface QualityDraft {
  goods: QualityGoods;
  reasons: ServiceReason[];
  /** With the driver's photos and his remark. */
  photoTask: PhotoTask;
  reason?: ServiceReason;
  /** How many units failed. */
  diffNum: number;
}

interface Props {
  draft: QualityDraft;
  change: (changes: Partial<QualityDraft>) => void;
  /** Gets each text of the quantity's field. */
  onType: (text: string) => void;
}

/** The goods that failed, and what the driver has to say of them. */
export function QualityForm({ draft, change, onType }: Props) {
  const [isChoosing, setChoosing] = useState(false);
  const { goods, reasons, photoTask, reason, diffNum } = draft;
  const { name, format, img, sortedNum, goodsLevelStr = '', goodsDescribe = '' } = goods;
  const choose = (reason: ServiceReason) => {
    change({ reason });
    setChoosing(false);
  };
  return (
    <View style={styles.form}>
      <View style={styles.block}>
        <View style={styles.row}>
          <FastImage
            style={styles.picture}
            source={{ uri: isEmpty(img) ? imgUrl('common/default_image', false) : img }}
          />
          <View style={styles.texts}>
            <Text style={styles.name}>{name}</Text>
            <Text style={styles.hint}>{format}</Text>
          </View>
        </View>
        <View style={[styles.row, styles.quantity]}>
          <Text style={styles.text}>质检不合格量</Text>
          <Stepper
            value={diffNum}
            max={sortedNum}
            styles={stepper}
            onType={onType}
            onChange={diffNum => change({ diffNum })}
          />
        </View>
      </View>
      <View style={styles.block}>
        <Text style={styles.text}>{`蔬菜等级：${goodsLevelStr}`}</Text>
        <Text style={styles.text}>{`商城描述：${goodsDescribe}`}</Text>
      </View>
      <Cell
        title="质检不合格原因"
        titleWidthType="own"
        value={reason?.name ?? '请选择原因'}
        rightIcon="icon_right_outlined"
        onPress={() => setChoosing(true)}
        styles={reasonRow}
      />
      <PhotoTaskItem
        data={photoTask}
        changeContent={patch => change({ photoTask: withPatch(photoTask, patch) })}
      />
      <CorvelPopup visible={isChoosing} position="bottom" onClose={() => setChoosing(false)}>
        <ScrollView style={styles.reasons}>
          {reasons.map(reason => (
            <TouchableOpacity
              key={reason.code}
              accessibilityRole="button"
              style={styles.reason}
              onPress={() => choose(reason)}
            >
              <Text style={styles.text}>{reason.name}</Text>
            </TouchableOpacity>
          ))}
        </ScrollView>
      </CorvelPopup>
    </View>
  );
}

const stepper = CStyleSheet.create({
  minusWrapper: { width: 32, height: 32 },
  plusWrapper: { width: 32, height: 32 },
  inputWrapper: { width: 50, height: 32 },
});

const reasonRow = CStyleSheet.create({ wrapper: { paddingHorizontal: 12 } });

const styles = CStyleSheet.create({
  form: { gap: 12 },
  block: { padding: 12, gap: 12, backgroundColor: '$container_bg_color' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 48, height: 48, borderRadius: 4 },
  texts: { flex: 1, gap: 4 },
  name: { fontSize: '$font_size_md', fontWeight: '500', color: '$text_color' },
  hint: { fontSize: '$font_size_hint', color: '$text_color_secondary' },
  quantity: { justifyContent: 'flex-end' },
  text: { fontSize: '$font_size_sm', lineHeight: 20, color: '$text_color' },
  reasons: { maxHeight: 400, backgroundColor: '$container_bg_color' },
  reason: {
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: CStyleSheet.hairlineWidth,
    borderColor: '$border_color',
  },
});

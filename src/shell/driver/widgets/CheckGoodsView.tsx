import { isEmpty } from '#/platform/functions';
import { imgUrl } from '#/platform/images';
import { CStyleSheet, FastImage, Text, View } from '#/ui/common/primitives';
import type { StyleOverrides } from '#/ui/common/theme/mergeStyles';
import { useStyles } from '#/ui/common/theme/Provider';
import { ButtonRow } from './ButtonRow';
import { DStepper, type StepperRecord } from './DStepper';
import { FoldingText } from './FoldingText';
import { JoinedText } from './JoinedText';
import { Labels } from './Labels';
import type { LabelRecord, ServerButton } from './serverRecords';

export interface GoodsCardRecord {
  header?: {
    img?: string;
    /** The picture of goods in a basket. */
    image?: string;
    name?: string;
    subTitles?: string[];
    thirdTitles?: string[];
    labels?: LabelRecord[];
    countText?: string;
    subCountText?: string;
    subText?: string;
  };
  stepper?: StepperRecord;
  buttons?: ServerButton[];
}

const picture = { width: 52, height: 52 };
const hint = { fontSize: '$font_size_hint', lineHeight: 16 } as const;

const defaults = CStyleSheet.create({
  header: { flexDirection: 'row' },
  picture: { ...picture, marginRight: 12 },
  image: { ...picture, position: 'absolute', borderRadius: 4 },
  texts: { flex: 1, gap: 4 },
  name: { fontSize: '$font_size_md', lineHeight: 22, fontWeight: '500', color: '$text_color' },
  subTitles: { ...hint, color: '$text_color_secondary' },
  basketSubTitles: { ...hint, color: '$text_color_sub' },
  counts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8 },
  count: { fontSize: 16, color: '$supplementary_colorOne' },
  subCount: { fontSize: 12, color: '$error_color' },
  stepperRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    height: 32,
    marginTop: 12,
  },
  stepperTitle: { marginRight: 8, fontSize: '$font_size_sm', color: '$text_color_sub' },
});

const small = {
  steeper: {
    wrapper: { margin: 0 },
    minusWrapper: { width: 32, height: 32 },
    plusWrapper: { width: 32, height: 32 },
    inputWrapper: { width: 80, height: 32 },
  },
};

export interface CheckGoodsViewProps {
  goodsData: GoodsCardRecord;
  /** Goods in a basket have no placeholder picture and paler notes. */
  inBasket?: boolean;
  stepperCallBack?: (value: number) => void;
  buttonClick?(button: ServerButton, goods: GoodsCardRecord): void;
  styles?: StyleOverrides<typeof defaults>;
}

/** A goods row: picture, texts and counts, then what the driver can do with it. */
export function CheckGoodsView(props: CheckGoodsViewProps) {
  const { goodsData, inBasket, stepperCallBack, buttonClick } = props;
  const styles = useStyles(defaults, props.styles);
  const { header = {}, stepper, buttons } = goodsData;
  const { subTitles, thirdTitles, labels } = header;
  const image = header.img || header.image;
  return (
    <View>
      <View style={styles.header}>
        {(image || !inBasket) && (
          <View style={styles.picture}>
            <FastImage style={styles.image} source={{ uri: imgUrl('common/default_image', false) }} />
            {image && <FastImage style={styles.image} source={{ uri: image }} />}
          </View>
        )}
        <View style={styles.texts}>
          <Text style={styles.name}>{header.name}</Text>
          {!isEmpty(subTitles) && (
            <JoinedText
              texts={subTitles}
              style={inBasket ? styles.basketSubTitles : styles.subTitles}
              separatorStyle={inBasket && styles.basketSubTitles}
            />
          )}
          {!isEmpty(thirdTitles) && (
            <FoldingText style={styles.subTitles}>
              <JoinedText texts={thirdTitles} />
            </FoldingText>
          )}
          {!isEmpty(labels) && <Labels labelsData={labels} />}
          <View style={styles.counts}>
            <Text style={styles.count}>{header.countText}</Text>
            <Text style={styles.subCount}>{header.subCountText}</Text>
            {!isEmpty(header.subText) && <Text style={styles.subCount}>{header.subText}</Text>}
          </View>
        </View>
      </View>
      {stepper && (
        <View style={styles.stepperRow}>
          <Text style={styles.stepperTitle}>{stepper.title}</Text>
          <DStepper data={stepper} stepperCallBack={stepperCallBack} style={small} />
        </View>
      )}
      <ButtonRow buttons={buttons} onPress={button => buttonClick?.(button, goodsData)} />
    </View>
  );
}

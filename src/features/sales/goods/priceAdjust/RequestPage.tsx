import { StyleSheet, View } from 'react-native';
import { ChoiceCard } from '#/features/sales/blocks/choice/ChoiceCard';
import { FieldCard } from '#/features/sales/blocks/formRows/FieldCard';
import { FieldTitle } from '#/features/sales/blocks/formRows/FieldTitle';
import { emit } from '#/platform/events';
import { callsOf } from '#/shell/sales/feature';
import { ImageUploader } from '#/shell/sales/photos/ImageUploader';
import { colors } from '#/ui/common/theme/colors';
import { Form } from '#/ui/sales/Form';
import { InputItem } from '#/ui/sales/InputItem';
import { priceAdjustOperations } from './operations';
import {
  askedWords,
  channels,
  earlierProof,
  isProven,
  NONE,
  noProof,
  type Proof,
  reasons,
  sentProof,
  TOO_DEAR,
} from './proof';
import type { PastRequest } from './records';
import { PriceForm } from './shared/PriceForm';
import { type RequestFormProps, requestPage } from './shared/requestPage';

const { adjustPrice } = callsOf(priceAdjustOperations);

/** Asks for another price of goods for one merchant. */
function MerchantRequest(page: RequestFormProps<Proof>) {
  const { sku_id, ssu_id, price } = page.unit;
  const { company_id } = page.prices.params;
  const earlier = page.earlier as PastRequest | undefined;
  const { proof = earlier ? earlierProof(earlier) : noProof } = page.input;
  const change = (part: Partial<Proof>) => page.onChange({ proof: { ...proof, ...part } });

  const send = async (apply_price: string) => {
    const goods = { company_id, ssu_id, sku_id };
    await adjustPrice({ ...goods, apply_price, original_price: price, ...sentProof(proof) });
    emit('adjustPriceSuccess', goods);
  };
  return (
    <PriceForm
      {...page}
      earlierPrice={earlier?.apply_price}
      proof={{
        fields: <ProofFields proof={proof} change={change} />,
        isComplete: isProven(proof),
        amount: Number(proof.amount),
        send,
      }}
    />
  );
}

function ProofFields({ proof, change }: { proof: Proof; change: (part: Partial<Proof>) => void }) {
  const words = askedWords(proof);
  return (
    <>
      <ChoiceCard
        heading="调价原因"
        options={reasons}
        chosen={[proof.reason]}
        // Another reason brings words of its own.
        onChange={([reason]) => reason !== undefined && change({ reason, channel: NONE, words: '' })}
      />
      {proof.reason === TOO_DEAR && (
        <ChoiceCard
          heading="购买渠道"
          options={channels}
          chosen={[proof.channel]}
          onChange={([channel]) => channel !== undefined && change({ channel, words: '' })}
        />
      )}
      {words && (
        <FieldCard title={words.title}>
          <Form.TextArea
            showIcon={false}
            placeholder={words.placeholder}
            value={proof.words}
            onGetText={text => change({ words: text })}
          />
        </FieldCard>
      )}
      <View style={styles.white}>
        <InputItem
          type="numeric"
          clear
          textAlign="right"
          placeholder="请填写"
          value={proof.count}
          selectTextOnFocus
          onChange={count => change({ count })}
        >
          <FieldTitle text="预计购买" />
        </InputItem>
      </View>
      <View style={styles.white}>
        <FieldCard title="购买凭证">
          <ImageUploader
            value={proof.photos}
            desc="需要清晰且具有价格标示的截图凭证"
            onChange={photos => change({ photos })}
          />
        </FieldCard>
        <InputItem
          type="numeric"
          labelNumber={7}
          clear
          placeholder="请输入凭证金额"
          value={proof.amount}
          selectTextOnFocus
          onChange={amount => change({ amount })}
        >
          {'凭证金额     ￥'}
        </InputItem>
      </View>
    </>
  );
}

const styles = StyleSheet.create({ white: { backgroundColor: colors.white } });

export default requestPage(MerchantRequest);

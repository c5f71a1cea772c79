import { useState } from 'react';
import { ImageUpView } from '#/features/sales/blocks/formRows/ImageUpView';
import { fromJson } from '#/platform/functions';
import { LoadFailure } from '#/shell/common/LoadFailure';
import { useAnswer } from '#/shell/common/useAnswer';
import { callsOf } from '#/shell/sales/feature';
import { PriceForm } from '../priceAdjust/shared/PriceForm';
import { type RequestFormProps, requestPage } from '../priceAdjust/shared/requestPage';
import { LOWER, skuList } from './areaPrices';
import { areaPricesOperations } from './operations';
import type { AreaRequest } from './records';

const { distAdjustPrice, distGetEditConfit } = callsOf(areaPricesOperations);

/** Asks for another price of goods in a whole sale area. */
function AreaRequestForm(page: RequestFormProps) {
  const { unit, prices, report } = page;
  const earlier: AreaRequest = page.earlier ?? {};
  const [begun] = useState(() => fromJson<string[]>(earlier.img_urls) ?? []);
  const [photos, setPhotos] = useState(begun);
  const config = useAnswer(distGetEditConfit);
  const needsPhotos = Number(config.value?.need_picture) === 1;

  const send = (apply_price: string) =>
    distAdjustPrice({
      ...prices.params.areaInfo,
      adjust_type: LOWER,
      sku_list: skuList([{ unit, fields: { apply_price, apply_count: 1, img_urls: photos } }]),
    });
  return (
    <PriceForm
      {...page}
      earlierPrice={earlier.apply_price}
      hint="按最大包规价格进行调价"
      proof={{
        hasInput: photos !== begun,
        isComplete: config.isKnown && (!needsPhotos || photos.length > 0),
        send,
        fields: config.hasFailed ? (
          <LoadFailure height={60} onRetry={config.refresh} />
        ) : (
          <ImageUpView
            title="购买凭证"
            must={needsPhotos}
            value={photos}
            onChange={setPhotos}
            didClick={() => report('addPhoto')}
          />
        ),
      }}
    />
  );
}

export default requestPage(AreaRequestForm);

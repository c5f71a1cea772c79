/*
 * Adds photos as proof to the shared price form and sends the result for a whole area.
 * `requestPage` supplies the props; the photos live in its input and change through `onChange`.
 */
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
function AreaRequestForm(page: RequestFormProps<string[]>) {
  const { unit, prices, report } = page;
  const earlier: AreaRequest = page.earlier ?? {};
  // The default applies only while `proof` is undefined. Once the user has removed all photos, the
  // empty list stays and the earlier ones don't return.
  const { proof: photos = fromJson<string[]>(earlier.img_urls) ?? [] } = page.input;
  const config = useAnswer(distGetEditConfit);
  // False as well while the answer is unknown, which is why `isComplete` also asks for `isKnown`.
  const needsPhotos = Number(config.value?.need_picture) === 1;

  // The area's fields are spread first, so `adjust_type` and `sku_list` win over any of the same
  // name.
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
        isComplete: config.isKnown && (!needsPhotos || photos.length > 0),
        send,
        fields: config.hasFailed ? (
          <LoadFailure height={60} onRetry={config.refresh} />
        ) : (
          <ImageUpView
            title="购买凭证"
            must={needsPhotos}
            value={photos}
            onChange={ids => page.onChange({ proof: ids })}
            didClick={() => report('addPhoto')}
          />
        ),
      }}
    />
  );
}

export default requestPage(AreaRequestForm);

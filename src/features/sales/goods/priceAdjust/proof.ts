import type { PastRequest } from './records';

export const TOO_DEAR = 0;
const OTHER_REASON = 1;
const OTHER_CHANNEL = 0;
/** Nothing is chosen yet. */
export const NONE = -1;

/** What the service knows the first reason by. */
const TOO_DEAR_TEXT = 'Fenmarl价格高';

export const reasons = [
  { label: TOO_DEAR_TEXT, value: TOO_DEAR },
  { label: '其他原因', value: OTHER_REASON },
];

/** Where the merchant can buy for less. */
export const channels = [
  { label: '批发市场', value: 1 },
  { label: '其他平台', value: 2 },
  { label: '超市', value: 3 },
  { label: '其他渠道', value: OTHER_CHANNEL },
];

/** Why a merchant shall pay less. */
export interface Proof {
  reason: number;
  channel: number;
  /** Another reason or another channel, in words. */
  words: string;
  count: string;
  /** What the goods cost elsewhere, and photos that show it. */
  amount: string;
  photos: string[];
}

export const noProof: Proof = { reason: NONE, channel: NONE, words: '', count: '1', amount: '', photos: [] };

/** What a request was justified with before. */
export function earlierProof({ reason, market_price, img_urls = [] }: PastRequest): Proof {
  const known =
    reason === TOO_DEAR_TEXT ? { reason: TOO_DEAR } : { reason: OTHER_REASON, words: reason ?? '' };
  return { ...noProof, ...(reason && known), amount: String(market_price ?? ''), photos: img_urls };
}

/** What has to be put into words. */
export function askedWords({ reason, channel }: Proof) {
  if (reason === OTHER_REASON) return { title: '请填写其他原因', placeholder: '请填写其他原因信息', min: 3 };
  if (reason === TOO_DEAR && channel === OTHER_CHANNEL)
    return { title: '请填写其他渠道', placeholder: '请填写其他渠道信息', min: 1 };
  return undefined;
}

export function isProven(proof: Proof) {
  const { reason, channel, words, count, amount } = proof;
  const isReasoned = reason !== NONE && (reason !== TOO_DEAR || channel !== NONE);
  return (
    isReasoned &&
    words.trim().length >= (askedWords(proof)?.min ?? 0) &&
    Number(amount) > 0 &&
    Number(count) > 0
  );
}

/** As the service takes it. */
export const sentProof = ({ reason, channel, words, count, amount, photos }: Proof) => ({
  market_price: Number(amount).toFixed(2),
  apply_count: count,
  reason: reason === TOO_DEAR ? TOO_DEAR_TEXT : words,
  channel,
  ...(channel === OTHER_CHANNEL && { other_channel: words }),
  img_urls: photos,
});

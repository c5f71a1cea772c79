/** How far a quantity may go, as a button's content says. Whatever is missing is 0. */
export interface QuantityLimits {
  minNum?: number;
  maxNum?: number;
  decimalLength?: number;
}

export const limitsOf = ({ minNum = 0, maxNum = 0, decimalLength = 0 }: QuantityLimits) => ({
  min: Number(minNum),
  max: Number(maxNum),
  decimalLength: Number(decimalLength),
});

/** The distances that figures and the cards around them share. */
export const cardMetrics = {
  padding: 12,
  margin: 12,
  marginTop: 8,
  messageHeight: 16,
  borderRadius: 8,
  verticalSpace: 8,
} as const;

/** A grid of figures ends its card. */
export const quotaGridFrame = {
  paddingVertical: cardMetrics.margin,
  borderBottomLeftRadius: cardMetrics.borderRadius,
  borderBottomRightRadius: cardMetrics.borderRadius,
  backgroundColor: '$container_bg_color',
} as const;

import { bottomHeight } from '#/platform/screen';
import { CStyleSheet, View, type ViewProps } from '../primitives';

interface PageViewProps extends ViewProps {
  /** For a page that ends in something fixed, such as a button: keeps it clear of the phone's lower edge. */
  safe?: boolean;
}

/** The outermost view of a page. */
export function PageView({ safe, style, ...rest }: PageViewProps) {
  return <View {...rest} style={[styles.page, safe && styles.safe, style]} />;
}

const styles = CStyleSheet.create({
  page: { flex: 1, backgroundColor: '$page_bg_color' },
  safe: { paddingBottom: bottomHeight },
});

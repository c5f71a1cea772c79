import { scanBarcode } from '#/features/sales/blocks/scanBarcode';
import { submitOnce } from '#/shell/common/submitOnce';
import { Item } from '#/ui/sales/formRows/Item';
import { IconButton } from '#/ui/sales/IconButton';

interface Props {
  value: string;
  maxLength: number;
  onChange: (code: string) => void;
  onFocus: () => void;
}

/** The row of the form for a barcode, to type or to scan. */
export function BarcodeRow({ value, onChange, ...input }: Props) {
  const scan = submitOnce(async () => {
    const code = await scanBarcode();
    if (code) onChange(code);
  });
  return (
    <Item
      {...input}
      title="条形码"
      editable
      keyboardType="numeric"
      placeholder="请输入或扫描条形码"
      value={value}
      onChangeText={onChange}
      after={<IconButton label="扫描条形码" icon="icon/scan" style={{ marginLeft: 8 }} onPress={scan} />}
    />
  );
}

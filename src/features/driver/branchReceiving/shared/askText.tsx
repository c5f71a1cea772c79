import { createRef, type ReactNode } from 'react';
import { isEmpty } from '#/platform/functions';
import { KZModal } from '#/ui/common/KZModal';
import { confirm } from '#/ui/common/popups/confirm';
import type { SheetHandle } from '#/ui/common/popups/PopupSheetView';
import { CStyleSheet, Text, TextInput, View } from '#/ui/common/primitives';

interface TextQuestion {
  title: string;
  yes: string;
  placeholder: string;
  /** Above the field. */
  children?: ReactNode;
  /** Behind the field. */
  unit?: string;
}

/** Asks for a text in a sheet. Whoever leaves it blank or closes it gives no answer. */
export async function askText({ title, yes, placeholder, children, unit }: TextQuestion) {
  const sheet = createRef<SheetHandle>();
  let text = '';
  let isConfirmed = false;
  await KZModal.popup({
    ref: sheet,
    title,
    left: '取消',
    right: yes,
    styles: { okText: { color: '#0EBD59' } },
    rightAction: () => {
      isConfirmed = true;
    },
    content: (
      <View style={styles.form}>
        {children}
        <View style={styles.row}>
          <TextInput
            autoFocus
            style={styles.input}
            returnKeyType="done"
            blurOnSubmit={false}
            placeholder={placeholder}
            onChangeText={(typed: string) => {
              text = typed;
            }}
            onSubmitEditing={() => {
              if (!isEmpty(text)) sheet.current?.onOk();
            }}
          />
          {unit && <Text style={styles.unit}>{unit}</Text>}
        </View>
      </View>
    ),
  });
  return isConfirmed && !isEmpty(text) ? text : undefined;
}

/** Asks for the code of goods that can't be scanned, and whether it is right. */
export async function askCode(placeholder: string) {
  // Pasted codes come with blanks.
  const code = (await askText({ title: '手动输入', yes: '确认', placeholder }))?.trim();
  return code && (await confirm(code, { title: '' })) ? code : undefined;
}

const styles = CStyleSheet.create({
  form: { padding: 16, gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  input: {
    flex: 1,
    height: 44,
    paddingHorizontal: 12,
    borderRadius: 4,
    fontSize: '$font_size',
    color: '$text_color',
    backgroundColor: '$page_bg_color',
  },
  unit: { fontSize: '$font_size', color: '$text_color' },
});

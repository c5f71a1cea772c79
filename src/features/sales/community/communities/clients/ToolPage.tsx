import { Text } from 'react-native';
import { SalesPage } from '#/shell/sales/SalesPage';

/** Keeps the place of the community app's tools, which has none yet. */
export default function ToolPage() {
  return (
    <SalesPage>
      <Text style={{ padding: 16 }}>ctool</Text>
    </SalesPage>
  );
}

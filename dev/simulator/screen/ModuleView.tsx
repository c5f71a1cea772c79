import { memo, useState } from 'react';
import { AppRegistry } from 'react-native';
import type { PageParams } from '#/platform/navigation';

// The browser edition has a member more than the phones'.
const registry = AppRegistry as unknown as {
  getAppKeys(): string[];
  getApplication(name: string, options: object): { element: React.ReactNode };
};

/** An entry module of the app in a root view of its own. */
export const ModuleView = memo(function ModuleView(props: {
  module: string;
  params: PageParams;
  id?: number;
}) {
  const { module, params, id: rootTag } = props;
  const [root] = useState(() =>
    registry.getAppKeys().includes(module)
      ? registry.getApplication(module, { initialProps: { params, rootTag } }).element
      : null,
  );
  return root ?? <p className="phone-note">这部手机上没有模块 {module}</p>;
});

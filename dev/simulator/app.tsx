import { createRoot } from 'react-dom/client';
import { AppRegistry } from 'react-native';
import '../../entry/base';
import '../../entry/driver';
import '#dev/gallery';

const query = new URLSearchParams(location.search);
const module = query.get('module') ?? 'DRIVER';
const params = { page: query.get('page') ?? undefined, ...JSON.parse(query.get('params') ?? '{}') };

// The browser edition has a member more than the phones'.
const registry = AppRegistry as unknown as {
  getApplication(name: string, options: object): { element: React.ReactNode };
};
const { element } = registry.getApplication(module, { initialProps: { params } });
createRoot(document.getElementById('app') as HTMLElement).render(element);

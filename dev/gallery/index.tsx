import { lazy, Suspense, useState } from 'react';
import { ScrollView, Text, TouchableOpacity } from 'react-native';
import { type ModuleProps, registerEntry } from '#/platform/router';
import { PortalHost } from '#/platform/ui/portal';

/** One file in this folder is one page of the gallery; its default export draws it. */
const files = import.meta.glob<{ default: React.ComponentType }>([
  './*.tsx',
  '!./index.tsx',
  '!./Sample.tsx',
]);
const pages = Object.fromEntries(
  Object.entries(files).map(([path, load]) => [path.slice(2, -'.tsx'.length), lazy(load)]),
);

export const galleryPages = Object.keys(pages);

function Gallery({ params }: ModuleProps) {
  const [name, setName] = useState<string | undefined>(params?.page);
  const Page = name ? pages[name] : undefined;
  return (
    <PortalHost>
      <ScrollView style={{ flex: 1, backgroundColor: '#fff' }} contentContainerStyle={{ paddingTop: 24 }}>
        {Page ? (
          <Suspense>
            <Page />
          </Suspense>
        ) : (
          galleryPages.map(page => (
            <TouchableOpacity key={page} onPress={() => setName(page)} style={{ padding: 16 }}>
              <Text style={{ fontSize: 16 }}>{page}</Text>
            </TouchableOpacity>
          ))
        )}
      </ScrollView>
    </PortalHost>
  );
}

registerEntry('GALLERY', () => Gallery);

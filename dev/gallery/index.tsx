import { lazy, Suspense, useState } from 'react';
import { ScrollView, Text, TouchableOpacity, View } from '#/common-components/primitives';
import { Provider, type ThemeName, themes } from '#/common-components/theme';
import { type ModuleProps, registerEntry } from '#/platform/router';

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

function ThemeChoice({ chosen, choose }: { chosen: ThemeName; choose: (name: ThemeName) => void }) {
  return (
    <View style={{ flexDirection: 'row', justifyContent: 'flex-end' }}>
      {(Object.keys(themes) as ThemeName[]).map(name => (
        <TouchableOpacity key={name} onPress={() => choose(name)} style={{ padding: 8 }}>
          <Text style={{ fontSize: 12, color: name === chosen ? '$primary_color' : '$text_color_sub' }}>
            {name}
          </Text>
        </TouchableOpacity>
      ))}
    </View>
  );
}

function Gallery({ params }: ModuleProps) {
  const [name, setName] = useState<string | undefined>(params?.page);
  const [theme, setTheme] = useState<ThemeName>(params?.theme ?? 'driver');
  const Page = name ? pages[name] : undefined;
  return (
    <Provider value={{ theme: themes[theme] }}>
      <ScrollView
        style={{ flex: 1, backgroundColor: '$container_bg_color' }}
        contentContainerStyle={{ paddingTop: 24 }}
      >
        <ThemeChoice chosen={theme} choose={setTheme} />
        {Page ? (
          <Suspense>
            <Page />
          </Suspense>
        ) : (
          galleryPages.map(page => (
            <TouchableOpacity key={page} onPress={() => setName(page)} style={{ padding: 16 }}>
              <Text style={{ fontSize: 16, color: '$text_color' }}>{page}</Text>
            </TouchableOpacity>
          ))
        )}
      </ScrollView>
    </Provider>
  );
}

registerEntry('GALLERY', () => Gallery);

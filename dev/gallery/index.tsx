/*
 * Collects the pages of this folder and registers them as one entry, GALLERY, that shows either a
 * list of names or one page. Every page is loaded lazily, after isLogin has resolved. Gallery
 * keeps the open page and the chosen theme in state and passes the theme down twice, to the newer
 * kit's Provider and, translated to older tokens, to ThemeProvider.
 */
import { lazy, Suspense, useState } from 'react';
import { begin } from '#/apps/sales/start';
import { type ModuleProps, registerEntry } from '#/platform/router';
import { useBackHandler } from '#/platform/useBackHandler';
import { isLogin } from '#/shell/sales/session';
import { ThemeProvider } from '#/ui/base/theme';
import { tintOn } from '#/ui/base/utils';
import { ScrollView, Text, TouchableOpacity, View } from '#/ui/common/primitives';
import { Provider } from '#/ui/common/theme/Provider';
import { type Theme, type ThemeName, themes } from '#/ui/common/theme/sets';

/** One file in this folder is one page of the gallery; its default export draws it. */
const files = import.meta.glob<{ default: React.ComponentType }>([
  './*.tsx',
  '!./index.tsx',
  '!./*.test.tsx',
  '!./*Sample.tsx',
]);
/** Some blocks ask the services in the salesperson's name. */
const signedIn = (load: (typeof files)[string]) => lazy(() => isLogin().then(load));

/**
 * Names come from the paths: './Icons.tsx' loses two characters in front and four behind and
 * becomes 'Icons'. The lazy components are made once here; made during a render, they would be new
 * types each time and lose their state.
 */
const pages = Object.fromEntries(
  Object.entries(files).map(([path, load]) => [path.slice(2, -'.tsx'.length), signedIn(load)]),
);

export const galleryPages = Object.keys(pages);

/** The colours of the few controls that read the base kit's older tokens, which no app changes. */
const olderTokens = (theme: Theme) => ({
  $primary_color: theme.$primary_color,
  $primary_color_1: tintOn(theme.$container_bg_color, theme.$primary_color, 0.1),
  $text_color: theme.$text_color,
  $text_color_sub: theme.$text_color_sub,
  $page_bg_color: theme.$container_bg_color,
  $border_color: theme.$crm_separate_color1,
  $icon_color_sub: theme.$icon_color_sub,
});

/** The sales apps have the default theme. */
const themeOf = (page = ''): ThemeName => (/^(Blocks|Sales)/.test(page) ? 'default' : 'driver');

/**
 * Holds no state: it marks the theme in use, chosen or derived, and reports a press.
 */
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
  // A page given in the params opens at once. A name that matches no page falls through to the
  // list.
  const [name, setName] = useState<string | undefined>(params?.page);
  // Stays undefined until a theme is given or pressed; from then on it holds for every page.
  const [chosen, choose] = useState<ThemeName | undefined>(params?.theme);
  // Active only while a page is named. Returning true marks the key as handled; on the list, back
  // is left to the surroundings.
  useBackHandler(() => {
    setName(undefined);
    return true;
  }, name !== undefined);
  // Without a choice the name decides: 'SalesPhotos' gets 'default', 'Tabs' and the list get
  // 'driver'.
  const theme = chosen ?? themeOf(name);
  const Page = name ? pages[name] : undefined;
  return (
    <Provider value={{ theme: themes[theme] }}>
      <ScrollView
        style={{ flex: 1, backgroundColor: '$container_bg_color' }}
        contentContainerStyle={{ paddingTop: 24 }}
      >
        <ThemeChoice chosen={theme} choose={choose} />
        {Page ? (
          <ThemeProvider value={olderTokens(themes[theme])}>
            <Suspense>
              <Page />
            </Suspense>
          </ThemeProvider>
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

registerEntry('GALLERY', () => {
  // Blocks call the services of the sales apps.
  begin();
  return Gallery;
});

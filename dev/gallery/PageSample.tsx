import { type ComponentType, useMemo, useState } from 'react';
import { CurrentPage, type PageNavigation, WayBack } from '#/platform/navigation';
import { Text, View } from '#/ui/common/primitives';
import { FadingScreen } from '#/ui/sales/FadingScreen';
import { Sample } from './Sample';

/** Answers as the service that was chosen for the page. */
export type Service = <Answer>(answer: Answer, empty: Answer) => Promise<Answer>;

const after = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds));

const services = {
  prompt: async answer => answer,
  slow: answer => after(3000).then(() => answer),
  // As a failure that the request layer has shown.
  refusing: () =>
    after(300).then(() => Promise.reject(Object.assign(new Error('refused'), { logged: true }))),
  empty: async (_, empty) => empty,
} satisfies Record<string, Service>;

type ServiceName = keyof typeof services;

const Link = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Text accessibilityRole="button" style={{ padding: 8, color: '$primary_color' }} onPress={onPress}>
    {text}
  </Text>
);

export interface SamplePageProps {
  close: () => void;
  service: Service;
}

/** The way back is real; other pages are only named. */
export const navigationOf = (close: () => void): PageNavigation => ({
  state: { key: 'gallery', routeName: 'GALLERY' },
  push: console.log,
  replace: console.log,
  navigate: console.log,
  backTo: () => false,
  ask: async routeName => console.log(routeName) as undefined,
  remove: close,
  goBack() {
    close();
    return true;
  },
  addListener(event, listener) {
    if (event === 'focus') queueMicrotask(listener);
    return () => {};
  },
  isFocused: () => true,
  isOpen: () => true,
  isTakenAway: () => false,
  keepFromSwipe: () => () => {},
});

interface Props {
  name: string;
  page: ComponentType<SamplePageProps>;
  /** Whether the page asks a service; then it opens with each kind of answer. */
  loads?: boolean;
}

/** A block that fills a page: a press opens it over the gallery. */
export function PageSample({ name, page: Page, loads }: Props) {
  const [open, setOpen] = useState<ServiceName>();
  const close = () => setOpen(undefined);
  const navigation = useMemo(() => navigationOf(() => setOpen(undefined)), []);
  return (
    <Sample name={name}>
      <View style={{ flexDirection: 'row', gap: 8 }}>
        {loads ? (
          (Object.keys(services) as ServiceName[]).map(service => (
            <Link key={service} text={service} onPress={() => setOpen(service)} />
          ))
        ) : (
          <Link text="open" onPress={() => setOpen('prompt')} />
        )}
      </View>
      <FadingScreen visible={open !== undefined} onClose={close}>
        <CurrentPage.Provider value={navigation}>
          <WayBack.Provider value={close}>
            {open && <Page close={close} service={services[open]} />}
          </WayBack.Provider>
        </CurrentPage.Provider>
      </FadingScreen>
    </Sample>
  );
}

import { Fragment, type ReactNode, useEffect, useState } from 'react';
import type { PageProps } from '#/platform/navigation';
import type { createUserWork } from './userWork';

interface Props extends PageProps {
  work: ReturnType<typeof createUserWork>;
  children: ReactNode;
}

/** Takes a page away when somebody else has signed in, and draws it anew for him once he sees it. */
export function UsersPage({ navigation, work, children }: Props) {
  const user = work.useUserCount();
  const [drawnFor, drawFor] = useState(user);
  useEffect(
    // The page of a covered module hears of it, too.
    () => navigation.addListener('focus', () => navigation.isFocused() && drawFor(user)),
    [navigation, user],
  );
  return drawnFor === user && <Fragment key={user}>{children}</Fragment>;
}

import { useEffect, useRef } from 'react';
import { emit } from '#/platform/events';
import { Dialogs } from './Dialogs';
import { HostPage } from './HostPage';
import { Launcher } from './Launcher';
import { ModuleView } from './ModuleView';
import './phone.css';
import './hostPages.css';
import { StatusBarStrip } from './StatusBarStrip';
import { usePhone } from './usePhone';

/** Tells the app when closing a screen has brought back the one below. */
function useAppearEvent(top: number) {
  const last = useRef(top);
  useEffect(() => {
    if (top > 0 && top < last.current) emit('NATIVE_CONTAINER_APPEAR');
    last.current = top;
  }, [top]);
}

/** The phone's whole screen. Screens that were opened one over the other stay mounted. */
export function Phone() {
  const containers = usePhone(state => state.containers);
  const inBackground = usePhone(state => state.inBackground);
  const top = containers.at(-1)?.id ?? 0;
  useAppearEvent(top);
  return (
    <>
      {containers.length === 0 && <Launcher />}
      {containers.map(container => (
        <div
          key={container.id}
          className="phone-screen"
          style={{ visibility: container.id === top ? undefined : 'hidden' }}
        >
          {container.kind === 'module' ? <ModuleView {...container} /> : <HostPage {...container} />}
        </div>
      ))}
      <div className="phone-overlay">
        <StatusBarStrip dark={containers.at(-1)?.kind !== 'module'} />
        <Dialogs />
        {inBackground && <div className="phone-background">应用在后台</div>}
      </div>
    </>
  );
}

import { useEffect, useRef } from 'react';
import type { Container } from '../phoneState';
import { showTab, tabs, tellAppear } from '../services/containers';
import { Dialogs } from './Dialogs';
import { HostPage } from './HostPage';
import { Launcher } from './Launcher';
import { ModuleView } from './ModuleView';
import './phone.css';
import './hostPages.css';
import { StatusBarStrip } from './StatusBarStrip';
import { usePhone } from './usePhone';

/** Tells the app when a screen shows again: the one above it has closed, or its tab was pressed. */
function useAppearEvent(top: number) {
  const newest = useRef(0);
  useEffect(() => {
    if (top <= newest.current) tellAppear();
    newest.current = Math.max(newest.current, top);
  }, [top]);
}

function Tabs({ shown }: { shown: string }) {
  return (
    <nav className="phone-tabs">
      {tabs.map(tab => (
        <button key={tab} type="button" aria-current={tab === shown} onClick={() => showTab(tab)}>
          {tab}
        </button>
      ))}
    </nav>
  );
}

const byId = (a: Container, b: Container) => a.id - b.id;

/** The phone's whole screen. Screens that were opened one over the other stay mounted. */
export function Phone() {
  const containers = usePhone(state => state.containers);
  const inBackground = usePhone(state => state.inBackground);
  const top = containers.at(-1)?.id ?? 0;
  useAppearEvent(top);
  return (
    <>
      {containers.length === 0 && <Launcher />}
      {/* A browser that moves an element forgets how far it was scrolled. */}
      {containers.toSorted(byId).map(container => (
        <div
          key={container.id}
          className="phone-screen"
          style={container.id === top ? { zIndex: 1 } : { visibility: 'hidden' }}
        >
          {container.kind === 'module' ? (
            <div className="phone-module">
              <ModuleView {...container} />
            </div>
          ) : (
            <HostPage {...container} />
          )}
          {container.tab && <Tabs shown={container.tab} />}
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

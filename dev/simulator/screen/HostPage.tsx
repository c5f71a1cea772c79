import { statusBarHeight } from '../phone';
import { closeContainer } from '../services/containers';

/** A page of the host's own, shown by its name, or a web page. */
export function HostPage({ kind, url, title }: { kind: 'native' | 'web'; url: string; title?: string }) {
  return (
    <div className="phone-page">
      <header style={{ paddingTop: statusBarHeight }}>
        <button type="button" aria-label="返回" onClick={closeContainer}>
          ‹
        </button>
        <h1>{title || (kind === 'web' ? '网页' : '原生页面')}</h1>
      </header>
      <p className="phone-note">{url}</p>
      {kind === 'web' && <iframe title={url} src={url} />}
    </div>
  );
}

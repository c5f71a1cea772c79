import { useEffect, useState } from 'react';
import { newestFirst } from './newestFirst';

interface GatewayRequest {
  path: string;
  headers: Record<string, string>;
  /** As sent, and after unwrapping. */
  body: unknown;
  plain: unknown;
  answer: unknown;
}

/** The last requests that the sample gateway got, newest first. */
export function GatewayLog() {
  const [requests, setRequests] = useState<GatewayRequest[]>([]);
  const [failure, setFailure] = useState('');
  useEffect(() => {
    const load = async () => {
      try {
        const answer = await fetch('/gateway/log');
        setRequests(await answer.json());
        setFailure('');
      } catch {
        setFailure('The sample gateway does not answer');
      }
    };
    load();
    const timer = setInterval(load, 1500);
    return () => clearInterval(timer);
  }, []);
  if (failure) return <p role="alert">{failure}</p>;
  return (
    <ol>
      {newestFirst(requests).map(({ item: { path, plain, answer, ...raw }, number }) => (
        <li key={number} value={number}>
          <details>
            <summary>{path}</summary>
            <pre>{JSON.stringify({ plain, answer, ...raw }, null, 2)}</pre>
          </details>
        </li>
      ))}
    </ol>
  );
}

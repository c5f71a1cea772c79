/*
 * Polls the sample gateway's log while mounted and lists its requests, with the unwrapped body and
 * the answer ahead of the raw data.
 */
import { useEffect, useState } from 'react';
import { EntryList } from './EntryList';

interface GatewayRequest {
  path: string;
  headers: Record<string, string>;
  /** As sent, and after unwrapping. */
  body: unknown;
  plain: unknown;
  answer: unknown;
}

/** The last requests that the sample gateway got. */
export function GatewayLog() {
  const [requests, setRequests] = useState<GatewayRequest[]>([]);
  const [failure, setFailure] = useState('');
  useEffect(() => {
    const load = async () => {
      try {
        const answer = await fetch('/gateway/log');
        setRequests(await answer.json());
        // Polling goes on while the failure is shown, so the list returns once the gateway answers
        // again.
        setFailure('');
      } catch {
        setFailure('The sample gateway does not answer');
      }
    };
    // The interval first fires after 1.5 seconds; this fills the list at once.
    load();
    const timer = setInterval(load, 1500);
    return () => clearInterval(timer);
  }, []);
  if (failure) return <p role="alert">{failure}</p>;
  return (
    <EntryList
      entries={requests.map(({ path, plain, answer, ...raw }) => ({
        title: path,
        detail: JSON.stringify({ plain, answer, ...raw }, null, 2),
      }))}
    />
  );
}

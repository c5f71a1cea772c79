interface Entry {
  title: string;
  /** Follows the title in its line. */
  brief?: string;
  detail: string;
}

/** A log's entries, the newest first; pressing one shows all of it. */
export function EntryList({ entries }: { entries: Entry[] }) {
  const numbered = entries.map((entry, index) => ({ ...entry, number: index + 1 }));
  return (
    <ol>
      {numbered.reverse().map(({ number, title, brief, detail }) => (
        <li key={number} value={number}>
          <details>
            <summary>
              <b>{title}</b> {brief}
            </summary>
            <pre>{detail}</pre>
          </details>
        </li>
      ))}
    </ol>
  );
}

/** The function, asked only once for each object. An answer lives as long as its object. */
export function remembered<Key extends object, Answer extends object>(ask: (key: Key) => Answer) {
  const answers = new WeakMap<Key, Answer>();
  return (key: Key) => {
    let answer = answers.get(key);
    if (!answer) {
      answer = ask(key);
      answers.set(key, answer);
    }
    return answer;
  };
}

/** What the app keeps in the state of the current history entry. Members of others are carried over. */
export function readEntry<T>(member: string): T | undefined {
  return (history.state as Record<string, T> | null)?.[member];
}

/** Answers false when the browser refuses the update. */
export function writeEntry(member: string, value: unknown) {
  try {
    history.replaceState({...history.state, [member]: value}, '');
    return true;
  } catch {
    return false;
  }
}

/** Empties a file input and gives what it held. Left full, it would not report the same file when it is chosen again. */
export function takeChosenFiles(input: HTMLInputElement) {
  const files = [...(input.files ?? [])];
  input.value = '';
  return files;
}

/** The compressor as another tool opens it: with a finished image and no picker. */
import {flushSync} from 'react-dom';
import {createRoot} from 'react-dom/client';
import {ImageCompressionWorkspace} from '../../src/tools/image-compress/ImageCompressionWorkspace.tsx';

const surface = document.getElementById('surface')!;
const root = createRoot(surface);

/** Gives the status line of the very first render with that file. */
export function show(name: string, bytes: number[]) {
  const file = new File([Uint8Array.from(bytes)], name, {type: 'image/png'});
  flushSync(() => root.render(<ImageCompressionWorkspace preparedFile={file} />));
  return surface.querySelector('[role=status]')!.textContent;
}

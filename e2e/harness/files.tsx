/** The file layer without a tool around it: its functions as they are, its components under the plainest owners. */
import {type ComponentProps, type ReactNode, useState} from 'react';
import {flushSync} from 'react-dom';
import {createRoot} from 'react-dom/client';
import {FileOutputActions} from '../../src/files/FileOutputActions.tsx';
import {FilePicker, type FilePickerProps} from '../../src/files/FilePicker.tsx';
import type {FileOutput} from '../../src/files/file-output.ts';
import {SharedImagePicker} from '../../src/files/SharedImagePicker.tsx';
import {useImageOutput} from '../../src/files/use-image-output.ts';
import {CopyButton} from '../../src/ui/CopyButton.tsx';
import {ToolDialog} from '../../src/ui/ToolDialog.tsx';
import {useCopy} from '../../src/ui/use-copy.ts';

export * from '../../src/files/load-image.ts';
export * from '../../src/files/native/screen-protection.ts';
export * from '../../src/files/native/vok-native.ts';
export * from '../../src/files/save-and-share.ts';

/** Loaded on demand, as the panel does. */
export const loadCodec = async () => ({
  ...(await import('../../src/files/optical/sender.ts')),
  ...(await import('../../src/files/optical/raster.ts')),
});

const root = createRoot(document.getElementById('surface')!);
const show = (content: ReactNode) => flushSync(() => root.render(<div className="tool-form">{content}</div>));

export const showNothing = () => show(null);

/** Bytes that differ from piece to piece and are the same in every run. */
export function noise(size: number, type = '') {
  const words = new Uint32Array(Math.ceil(size / 4)).map((_, index) => Math.imul(index + 1, 0x9e3779b1));
  return new Blob([new Uint8Array(words.buffer, 0, size)], {type});
}

/** A PNG whose left half is red and whose right half is transparent. */
export function picture(width: number, height: number) {
  const canvas = new OffscreenCanvas(width, height);
  const context = canvas.getContext('2d')!;
  context.fillStyle = 'red';
  context.fillRect(0, 0, width / 2, height);
  return canvas.convertToBlob();
}

/** What the pickers delivered, one entry for each delivery. */
export const picked: string[][] = [];

const picker: FilePickerProps = {
  accept: 'image/*',
  prompt: 'Drop images here or choose them from your device',
  hint: 'Up to 20 images',
  buttonLabel: 'Choose images',
  onFiles: (files) => picked.push(files.map(({name, type, size}) => `${name} ${type} ${size}`)),
};

export const showPicker = (props: Partial<FilePickerProps> = {}) => show(<FilePicker {...picker} {...props} />);

export const showSharedPicker = (tool: ComponentProps<typeof SharedImagePicker>['tool']) =>
  show(<SharedImagePicker {...picker} tool={tool} />);

type PanelProps = Omit<ComponentProps<typeof FileOutputActions>, 'saveLabel' | 'shareLabel'>;

export const showPanel = (props: PanelProps) =>
  show(<FileOutputActions saveLabel="Save" shareLabel="Share" {...props} />);

/** A tool that builds its file only when asked, and takes until the function that this gives is called. */
export function showPreparingPanel(mimeType: string, filename: string) {
  let complete: (output?: FileOutput) => void;
  const prepare = () =>
    new Promise<FileOutput | undefined>((resolve) => {
      complete = resolve;
    });
  showPanel({mimeType, filename, prepare});
  return (output?: FileOutput) => {
    showPanel({mimeType, filename, prepare, output});
    complete(output);
  };
}

export const showDialogOwner = () => show(<DialogOwner />);

function DialogOwner() {
  const [isOpen, setOpen] = useState(false);
  const clipboard = useCopy();
  return (
    <>
      <button type="button" onClick={() => setOpen(true)}>
        Open
      </button>
      <button type="button">Behind</button>
      {isOpen && (
        <ToolDialog label="Camera" onClose={() => setOpen(false)}>
          <CopyButton text="from the dialog" copyKey="text" clipboard={clipboard} />
          <button type="button" disabled>
            Disabled
          </button>
          <input type="file" hidden />
          <button type="button" onClick={() => setOpen(false)}>
            Close
          </button>
          <button type="button" hidden>
            Hidden
          </button>
        </ToolDialog>
      )}
    </>
  );
}

/** Gives a way to read what the hook answered last. */
export function mountImageOutput(withUrl: boolean) {
  let latest: ReturnType<typeof useImageOutput>;
  const Owner = () => {
    latest = useImageOutput(withUrl);
    return null;
  };
  show(<Owner />);
  return () => {
    show(<Owner />);
    return latest;
  };
}

/** The editor, started with the images that were shared from another app where the page was opened for them. */
import {useState} from 'react';
import fileTexts from '#texts/files';
import texts from '#texts/tools/id-card-a4';
import {FileOutputActions} from '../../files/FileOutputActions.tsx';
import type {FileOutput} from '../../files/file-output.ts';
import {useSharedImages} from '../../files/use-shared-images.ts';
import {ToolErrorNotice} from '../../ui/notices.tsx';
import {StatusLine} from '../../ui/StatusLine.tsx';
import {IdCardA4Editor} from './IdCardA4Editor.tsx';
import './id-card-a4.css';

const renderOutput = (output: FileOutput) => (
  <FileOutputActions output={output} rename saveLabel={fileTexts.savePdf} shareLabel={fileTexts.sharePdf} />
);

export function IdCardA4Workspace() {
  const [sharedFiles, setSharedFiles] = useState<File[]>();
  const {isReading, count} = useSharedImages(setSharedFiles);
  return (
    <div className="tool-form tool-form-wide">
      <StatusLine busy>{isReading && texts.readingShared}</StatusLine>
      {count === 0 && <ToolErrorNotice message={texts.sharedError} />}
      {!isReading && <IdCardA4Editor initialFiles={sharedFiles} renderOutput={renderOutput} />}
    </div>
  );
}

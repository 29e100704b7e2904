import {useMemo} from 'react';
import fileTexts from '#texts/files';
import texts from '#texts/tools/vok-qr';
import {FileOutputActions} from '../../../files/FileOutputActions.tsx';
import {qrCodeBlob} from '../../../lib/qr/draw.ts';

export function VokQrResult({dataUrl, filename, label}: {dataUrl: string; filename: string; label: string}) {
  const output = useMemo(() => ({blob: qrCodeBlob(dataUrl), filename}), [dataUrl, filename]);
  return (
    <div className="vok-result">
      <div className="vok-qr-frame">
        <img src={dataUrl} alt={label} />
      </div>
      <FileOutputActions output={output} saveLabel={fileTexts.saveImage} shareLabel={texts.shareQr} />
    </div>
  );
}

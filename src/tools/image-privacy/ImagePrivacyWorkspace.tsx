/** From the pick through the editor to the result, and from there into another tool and back. */
import {type PointerEvent, useState} from 'react';
import {flushSync} from 'react-dom';
import texts from '#texts/tools/image-privacy';
import {PHOTO_ACCEPT} from '../../files/load-image.ts';
import {SharedImagePicker} from '../../files/SharedImagePicker.tsx';
import {fillText} from '../../lib/fill-text.ts';
import {type FollowOn, FollowOnView} from './FollowOnView.tsx';
import {PrivacySourceLoader} from './PrivacySourceLoader.tsx';
import {ResultPanel} from './ResultPanel.tsx';
import './image-privacy.css';

export function ImagePrivacyWorkspace() {
  const [{files, version}, setPick] = useState({files: [] as File[], version: 0});
  const [output, setOutput] = useState<File>();
  const [followOn, setFollowOn] = useState<{view: FollowOn; opener: HTMLElement}>();
  const count = files.length;

  const pick = (picked: File[]) => {
    setOutput(undefined);
    setPick({files: picked, version: version + 1});
  };
  const goBack = () => {
    flushSync(() => setFollowOn(undefined));
    followOn?.opener.focus();
  };

  return (
    <>
      {/* Hidden, not removed: the edits are still there on the way back. */}
      <div className="tool-form tool-form-wide privacy-workspace" hidden={!!followOn} onPointerDown={noteHeight}>
        <SharedImagePicker
          tool="image-privacy"
          accept={PHOTO_ACCEPT}
          multiple
          compact={count > 0}
          prompt={count > 0 ? fillText(texts.selected[count === 1 ? 'one' : 'other'], {n: count}) : texts.prompt}
          hint={texts.hint}
          buttonLabel={count > 0 ? texts.change : texts.choose}
          onFiles={pick}
        />
        {count > 0 && <PrivacySourceLoader key={version} files={files} onOutput={setOutput} />}
        {output && <ResultPanel file={output} onFollowOn={(view, opener) => setFollowOn({view, opener})} />}
      </div>
      {followOn && output && <FollowOnView view={followOn.view} preparedFile={output} onBack={goBack} />}
    </>
  );
}

/** The first tap of a box takes the result away. A page that got shorter would move the picture before the second. */
const noteHeight = ({currentTarget: form}: PointerEvent<HTMLElement>) =>
  form.style.setProperty('--height-at-press', `${form.offsetHeight}px`);

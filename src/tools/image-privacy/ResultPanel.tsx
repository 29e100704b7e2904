/** Where the finished picture can go: to the device, to another app, or on to another tool. */
import {useMemo} from 'react';
import fileTexts from '#texts/files';
import texts from '#texts/tools/image-privacy';
import {FileOutputActions} from '../../files/FileOutputActions.tsx';
import {useSharedImagesMode} from '../../files/use-shared-images.ts';
import {PublicToolShare} from '../../shell/PublicToolShare.tsx';
import {Button} from '../../ui/Button.tsx';
import {useRevealed} from '../../ui/use-revealed.ts';
import {type FollowOn, followOnTools} from './FollowOnView.tsx';

type Props = {file: File; onFollowOn: (view: FollowOn, opener: HTMLElement) => void};

export function ResultPanel({file, onFollowOn}: Props) {
  const output = useMemo(() => ({blob: file, filename: file.name}), [file]);
  const isShared = useSharedImagesMode();
  return (
    <section ref={useRevealed(file)} className="result-card privacy-result">
      <h2>{texts.result}</h2>
      <FileOutputActions
        output={output}
        saveLabel={fileTexts.saveImage}
        shareLabel={fileTexts.shareImage}
        rename
        previewPages={[file]}
      />
      {!isShared && <PublicToolShare slug="image-privacy" inResult />}
      <div className="output-actions">
        {(['compress', 'pdf'] as const).map((view) => {
          const {Icon} = followOnTools[view];
          return (
            <Button key={view} variant="secondary" small onClick={(event) => onFollowOn(view, event.currentTarget)}>
              <Icon size={18} />
              {texts[view]}
            </Button>
          );
        })}
      </div>
    </section>
  );
}

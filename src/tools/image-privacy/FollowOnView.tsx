/** Another tool, opened in place on the finished picture. Its code is fetched only now. */
import {ArrowLeft, FileImage, ImageDown} from 'lucide-react';
import {useEffect, useRef} from 'react';
import texts from '#texts/tools/image-privacy';
import {Button} from '../../ui/Button.tsx';
import {onDemand} from '../../ui/on-demand.tsx';

export const followOnTools = {
  compress: {
    Icon: ImageDown,
    Tool: onDemand(async () => (await import('../image-compress/embed.ts')).ImageCompressionWorkspace),
  },
  pdf: {
    Icon: FileImage,
    Tool: onDemand(async () => (await import('../image-to-pdf/embed.ts')).ImageToPdfForm),
  },
};

export type FollowOn = keyof typeof followOnTools;

type Props = {view: FollowOn; preparedFile: File; onBack: () => void};

export function FollowOnView({view, preparedFile, onBack}: Props) {
  const {Tool} = followOnTools[view];
  const heading = useRef<HTMLHeadingElement>(null);
  useEffect(() => {
    heading.current!.focus({preventScroll: true});
    heading.current!.parentElement!.scrollIntoView({block: 'start'});
  }, []);

  return (
    <div className="tool-form privacy-follow-on">
      <Button variant="secondary" small onClick={onBack}>
        <ArrowLeft size={18} />
        {texts.back}
      </Button>
      <h2 ref={heading} tabIndex={-1}>
        {texts[view]}
      </h2>
      <Tool
        preparedFile={preparedFile}
        waiting={<span className="spinner" aria-hidden="true" />}
        failure={texts.followOnFailed}
      />
    </div>
  );
}

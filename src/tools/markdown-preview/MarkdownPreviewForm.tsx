import {useState} from 'react';
import words from '#texts/lib';
import texts from '#texts/tools/markdown-preview';
import {Button} from '../../ui/Button.tsx';
import {CopyButton} from '../../ui/CopyButton.tsx';
import {LibraryStatus} from '../../ui/LibraryStatus.tsx';
import {LocalProcessingNote, ToolErrorNotice} from '../../ui/notices.tsx';
import {useCopy} from '../../ui/use-copy.ts';
import {useLongTextField} from '../../ui/use-long-text-field.ts';
import {edition} from './edition.ts';
import {PreviewBox} from './PreviewBox.tsx';
import {usePreview} from './use-preview.ts';
import './markdown-preview.css';
import './prose.css';

export function MarkdownPreviewForm() {
  const [markdown, setMarkdown] = useState('');
  const {html, error, load} = usePreview(markdown);
  const clipboard = useCopy();
  return (
    <div className="tool-form tool-form-wide">
      <div className="markdown-actions">
        <Button variant="secondary" small onClick={() => setMarkdown(edition.sample)}>
          {texts.loadSample}
        </Button>
        {html && (
          <CopyButton text={html} copyKey="html" clipboard={clipboard} label={texts.copy} copiedLabel={texts.copied} />
        )}
      </div>
      <div className="markdown-panes">
        <div className="field">
          <label className="field-label" htmlFor={edition.field.id}>
            Markdown
          </label>
          <textarea
            className="field-input"
            placeholder={texts.placeholder}
            autoCapitalize="off"
            autoComplete="off"
            onChange={({target}) => setMarkdown(target.value)}
            {...edition.field}
            {...useLongTextField(markdown)}
          />
        </div>
        <div className="field">
          <span className="field-label">{texts.preview}</span>
          <PreviewBox html={html}>
            <LibraryStatus load={load} isAwaited={!!markdown} />
            <ToolErrorNotice message={error} />
            {!error && !load.hasFailed && (load.library || !markdown) && texts.emptyHint && (
              <p className="field-help">{texts.emptyHint}</p>
            )}
          </PreviewBox>
        </div>
      </div>
      <LocalProcessingNote note={words.staysOnDevice} />
    </div>
  );
}

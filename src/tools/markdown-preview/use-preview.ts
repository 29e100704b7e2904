import {useMemo} from 'react';
import texts from '#texts/tools/markdown-preview';
import {library} from '../../lib/library.ts';
import {useLibrary} from '../../ui/use-library.ts';

const loadRenderer = library(() => import('./render-markdown.ts'));

/** The HTML of a text, made in the update that changes the text and in no other. */
export function usePreview(markdown: string) {
  const load = useLibrary(loadRenderer);
  const {library} = load;
  const preview = useMemo(() => {
    try {
      return {html: library && markdown.trim() ? library.renderMarkdown(markdown, texts.imageMarker) : '', error: ''};
    } catch {
      return {html: '', error: texts.failed};
    }
  }, [library, markdown]);
  return {...preview, load};
}

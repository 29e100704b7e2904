import {Search, X} from 'lucide-react';
import {type KeyboardEvent, useId, useRef} from 'react';
import texts from '#texts/browser';
import {offsetAtTop, useBroughtToTop} from '../ui/use-brought-to-top.ts';

type Props = {query: string; onChange: (query: string) => void; className?: string};

/** The search above a list of tools. */
export function ToolSearchField({query, onChange, className = ''}: Props) {
  const input = useRef<HTMLInputElement>(null);
  const box = useBroughtToTop<HTMLDivElement>();
  const inputId = useId();

  const type = (typed: string) => {
    onChange(typed);
    // Another query has other results, and the first ones count.
    const area = box.current!.closest('.app-content')!;
    area.scrollTop = Math.min(area.scrollTop, offsetAtTop(box.current!));
  };
  const clear = () => {
    onChange('');
    input.current?.focus();
  };
  return (
    // biome-ignore lint/a11y/useSemanticElements: the oldest supported browsers don't know the search element
    <div ref={box} role="search" className={`app-search ${className}`.trim()} aria-label={texts.searchRegion}>
      <label htmlFor={inputId} aria-hidden="true">
        <Search size={18} />
      </label>
      <input
        id={inputId}
        ref={input}
        data-tool-search
        aria-label={texts.searchLabel}
        placeholder={texts.searchPlaceholder}
        autoCapitalize="none"
        autoComplete="off"
        spellCheck={false}
        enterKeyHint="search"
        value={query}
        onChange={(event) => type(event.target.value)}
        onKeyDown={putKeyboardAway}
      />
      {query && (
        <button type="button" aria-label={texts.clearSearch} onClick={clear}>
          <X size={17} />
        </button>
      )}
    </div>
  );
}

/** The results are there already, under a phone's keyboard. Enter may also end a word that is being composed. */
function putKeyboardAway({key, nativeEvent, currentTarget: input}: KeyboardEvent<HTMLInputElement>) {
  const isComposing = nativeEvent.isComposing || nativeEvent.keyCode === 229; // the latter in Safari
  if (key === 'Enter' && !isComposing && matchMedia('(pointer: coarse)').matches) input.blur();
}

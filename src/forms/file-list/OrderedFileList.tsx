/** The files of `useFileList`, each with buttons to move and remove it. Nothing is drawn for an empty list. */
import {type MouseEvent, useId} from 'react';
import {flushSync} from 'react-dom';
import texts from '#texts/forms/file-list';
import {formatBytes, totalFileSize} from '../../files/file-sizes.ts';
import {announce} from '../../lib/announce.ts';
import {fillText} from '../../lib/fill-text.ts';
import {Button} from '../../ui/Button.tsx';
import {onFirstTap} from '../../ui/double-tap.ts';
import {useAnnouncement} from '../../ui/use-announcement.ts';
import type {useFileList} from './use-file-list.ts';
import './file-list.css';

type Props = {
  list: ReturnType<typeof useFileList>;
  heading: string;
  /** With places for `{count}` and `{size}`. */
  summary: string;
  showsSizes?: boolean;
  disabled: boolean;
};

export function OrderedFileList({heading, summary, ...row}: Props) {
  const headingId = useId();
  const {entries, files} = row.list;
  const total = fillText(summary, {count: files.length, size: formatBytes(totalFileSize(files))});
  useAnnouncement(files.length > 0 ? total : '');
  if (files.length === 0) return null;
  return (
    <div>
      <div className="file-list-heading">
        <h2 id={headingId}>{heading}</h2>
        <p>{total}</p>
      </div>
      <ol className="file-list" aria-labelledby={headingId}>
        {entries.map(({key, file}, index) => (
          <Row key={key} file={file} index={index} {...row} />
        ))}
      </ol>
    </div>
  );
}

function Row(props: Omit<Props, 'heading' | 'summary'> & {file: File; index: number}) {
  const {file, index, list, showsSizes, disabled} = props;
  const button = (label: string, isAtEnd = false) =>
    ({
      variant: 'secondary',
      small: true,
      'aria-label': fillText(label, {name: file.name}),
      disabled: disabled || isAtEnd,
    }) as const;

  // Each of these puts a neighbour's button under the finger, which the second half of a double tap must not press.
  const onPress = (action: (pressed: HTMLButtonElement) => void) => (event: MouseEvent<HTMLButtonElement>) =>
    onFirstTap(() => action(event.currentTarget))(event);
  const move = (step: -1 | 1) =>
    onPress((pressed) => {
      flushSync(() => list.move(index, step));
      announce(`${index + step + 1}. ${file.name}`);
      // At either end the arrow that led there is disabled; the row's other one takes the focus.
      (pressed.disabled ? pressed.closest('li')!.querySelector<HTMLElement>(':enabled') : pressed)?.focus();
    });
  const remove = onPress((pressed) => {
    successorOf(pressed)?.focus({preventScroll: true});
    list.remove(index);
  });

  return (
    <li>
      <span className="file-list-position">{index + 1}</span>
      <span className="file-list-entry">
        <span title={file.name}>{file.name}</span>
        {showsSizes && <small>{formatBytes(file.size)}</small>}
      </span>
      <span className="file-list-buttons">
        <Button {...button(texts.moveUp, index === 0)} onClick={move(-1)}>
          ↑
        </Button>
        <Button {...button(texts.moveDown, index === list.files.length - 1)} onClick={move(1)}>
          ↓
        </Button>
        <Button {...button(texts.removeNamed)} onClick={remove}>
          {texts.remove}
        </Button>
      </span>
    </li>
  );
}

/** Who gets the focus of a row that goes: the same button of a neighbour, and after the last row the form's picker. */
function successorOf(removeButton: HTMLElement) {
  const row = removeButton.closest('li')!;
  const neighbour = row.nextElementSibling ?? row.previousElementSibling;
  return neighbour
    ? neighbour.querySelector<HTMLElement>('button:last-child')
    : row.closest('.tool-form')?.querySelector<HTMLElement>('.file-picker button');
}

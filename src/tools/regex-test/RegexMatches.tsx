import type {ReactNode} from 'react';
import texts from '#texts/tools/regex-test';
import {fillText} from '../../lib/fill-text.ts';
import {ScrollRegion} from '../../ui/ScrollRegion.tsx';
import {markedBlocks} from './marked-blocks.ts';
import type {RegexMatch} from './regex-worker-script.ts';
import '../../forms/tool-result-card.css';

/** Only the blocks in view are laid out, so thousands of rows don't hold the page. */
const ROWS_PER_BLOCK = 25;

/** The text with its matches marked, and under it one row for each match. */
export function RegexMatches({text, matches}: {text: string; matches: RegexMatch[]}) {
  if (!matches.length) return <p className="status-line">{texts.noMatch}</p>;
  const heading = fillText(texts.matches, {count: matches.length});
  return (
    <>
      <section className="result-card">
        <div className="result-heading">
          <h2>{heading}</h2>
        </div>
        <ScrollRegion label={heading} className="regex-highlight">
          <pre className="result-text">{highlight(text, matches)}</pre>
        </ScrollRegion>
      </section>
      <section className="result-card">
        <div className="result-heading">
          <h2>{texts.details}</h2>
        </div>
        <div className="result-text regex-details">{detailBlocks(matches)}</div>
      </section>
    </>
  );
}

function highlight(text: string, matches: RegexMatch[]) {
  return markedBlocks(text, matches).map((pieces, blockIndex) => (
    <span key={blockIndex} className={blockIndex ? 'result-block' : undefined}>
      {pieces.map((piece, index) => (index % 2 ? <mark key={index}>{piece}</mark> : piece))}
    </span>
  ));
}

function detailBlocks(matches: RegexMatch[]) {
  const rows = matches.map(detailRow);
  const blocks: ReactNode[] = [];
  for (let start = 0; start < rows.length; start += ROWS_PER_BLOCK) {
    blocks.push(<div key={start}>{rows.slice(start, start + ROWS_PER_BLOCK)}</div>);
  }
  return blocks;
}

const quoted = (text: string) => `"${text}"`;

const detailRow = ({index, text, groups}: RegexMatch, position: number) => (
  <p key={index}>
    {`#${position + 1} ${fillText(texts.match, {index, text: quoted(text)})}`}
    {groups.length > 0 && <span>{` ${fillText(texts.groups, {groups: groups.map(quoted).join(', ')})}`}</span>}
  </p>
);

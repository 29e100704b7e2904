/*
 * Lays out one info page from a text object: a breadcrumb back to the settings, the title and
 * introduction, then the sections in the order of their array. The caller picks the text, while
 * the breadcrumb's own words come from the shared info texts. A section's body is a paragraph when
 * it is a string and a bullet list otherwise.
 */
import {ArrowLeft} from 'lucide-react';
import texts from '#texts/pages/info';
import {AppLink} from '../../shell/navigation.tsx';
import './info-page.css';
import type {InfoText} from './texts/en.ts';

/** A page of plain text under the settings. */
export function InfoPage({text}: {text: InfoText}) {
  // Headings serve as React keys, so no two sections of a page may share one.
  return (
    <div className="app-page info-page">
      <nav className="info-breadcrumbs" aria-label={texts.breadcrumbs}>
        <AppLink href="/settings">
          <ArrowLeft size={15} />
          {texts.back}
        </AppLink>
        <span aria-hidden="true">/</span>
        <span aria-current="page">{text.title}</span>
      </nav>
      <article>
        <header className="app-page-header">
          <h1>{text.title}</h1>
          <p>{text.intro}</p>
        </header>
        {text.sections.map(({heading, body}) => (
          <section key={heading}>
            <h2>{heading}</h2>
            {typeof body === 'string' ? <p>{body}</p> : <BulletList items={body} />}
          </section>
        ))}
      </article>
    </div>
  );
}

/**
 * Each item is its own key, so a list must not hold the same sentence twice.
 */
const BulletList = ({items}: {items: readonly string[]}) => (
  <ul>
    {items.map((item) => (
      <li key={item}>{item}</li>
    ))}
  </ul>
);

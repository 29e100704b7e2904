import {memo} from 'react';
import type {ToolEntry} from '../shell/catalogue/catalogue.ts';
import {FavoriteButton} from '../shell/FavoriteButton.tsx';
import {ToolLink} from '../shell/list-memory.tsx';
import {ToolIcon} from '../shell/ToolIcon.tsx';
import {ToolCardPreview} from './ToolCardPreview.tsx';
import './tool-card.css';

type Props = {
  tool: ToolEntry;
  /** Opens a place within the tool instead of its start. */
  href?: string;
  description?: string;
};

/** A tool in a list. All of the card is the link but the star. */
export const ToolBentoCard = memo(function ToolBentoCard({tool, href, description}: Props) {
  const nameId = `${tool.slug}-name`;
  return (
    <article className="tool-bento-card">
      <ToolLink href={href || `/tools/${tool.slug}`} className="tool-bento-link">
        <div className="tool-bento-heading">
          <span className="tool-bento-icon">
            <ToolIcon name={tool.icon} size={17} />
          </span>
          <strong id={nameId}>{tool.name}</strong>
        </div>
        <div className="tool-bento-preview">
          <ToolCardPreview tool={tool} />
        </div>
        <div className="tool-bento-copy">
          <small>{description || tool.description}</small>
        </div>
      </ToolLink>
      <FavoriteButton slug={tool.slug} className="tool-card-favorite" describedBy={nameId} />
    </article>
  );
});

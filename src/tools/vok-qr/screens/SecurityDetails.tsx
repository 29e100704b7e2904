import {ChevronRight} from 'lucide-react';
import texts from '#texts/tools/vok-qr';
import {websiteBase} from '../../../lib/website.ts';

export const SecurityDetails = () => (
  <details className="disclosure vok-details">
    <summary>
      <ChevronRight size={16} />
      {texts.details.summary}
    </summary>
    <p>
      {texts.details.beforeLink}
      <a href={`${websiteBase()}/apps/quorvane/vok`} target="_blank" rel="noopener noreferrer">
        {texts.details.link}
      </a>
      {texts.details.afterLink}
    </p>
    <p>{texts.details.screenshots}</p>
  </details>
);

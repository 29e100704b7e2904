import texts from '#texts/tools/vok-qr';
import {websiteBase} from '../../../lib/website.ts';
import {Disclosure} from '../../../ui/Disclosure.tsx';

export const SecurityDetails = () => (
  <Disclosure className="vok-details" summary={texts.details.summary}>
    <p>
      {texts.details.beforeLink}
      <a href={`${websiteBase()}/apps/quorvane/vok`} target="_blank" rel="noopener noreferrer">
        {texts.details.link}
      </a>
      {texts.details.afterLink}
    </p>
    <p>{texts.details.screenshots}</p>
  </Disclosure>
);

import texts from '#texts/pages/info';
import type {PageHead} from '../shell/navigation.tsx';
import {InfoPage} from './info/InfoPage.tsx';

export const head: PageHead = {title: texts.terms.title, description: texts.terms.description};

const TermsPage = () => <InfoPage text={texts.terms} />;
export default TermsPage;

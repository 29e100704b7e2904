/*
 * Turns the privacy entry of the information texts into a page: its title and description go to
 * head, the whole entry to InfoPage.
 */
import texts from '#texts/pages/info';
import type {PageHead} from '../shell/navigation.tsx';
import {InfoPage} from './info/InfoPage.tsx';

export const head: PageHead = {title: texts.privacy.title, description: texts.privacy.description};

const PrivacyPage = () => <InfoPage text={texts.privacy} />;
export default PrivacyPage;

/*
 * Shows the `about` part of the info texts through the shared `InfoPage` layout, and takes the
 * head's title and description from the same part.
 */
import texts from '#texts/pages/info';
import type {PageHead} from '../shell/navigation.tsx';
import {InfoPage} from './info/InfoPage.tsx';

export const head: PageHead = {title: texts.about.title, description: texts.about.description};

const AboutPage = () => <InfoPage text={texts.about} />;
export default AboutPage;

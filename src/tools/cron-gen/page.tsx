import texts from '#texts/tools/cron-gen';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';

export const head = texts.head;

const Page = () => <ToolPageFrame slug="cron-gen" />;
export default Page;

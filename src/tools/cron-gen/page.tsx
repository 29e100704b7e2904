import texts from '#texts/tools/cron-gen';
import {ToolPageFrame} from '../../shell/ToolPageFrame.tsx';
import {CronGenForm} from './CronGenForm.tsx';

export const head = texts.head;

const Page = () => (
  <ToolPageFrame slug="cron-gen">
    <CronGenForm />
  </ToolPageFrame>
);
export default Page;

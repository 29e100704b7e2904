import {Flame} from 'lucide-react';
import texts from '#texts/pages';
import type {PageHead} from '../shell/navigation.tsx';
import {ToolHeader} from '../shell/ToolPageFrame.tsx';
import {VokQrForm} from '../tools/vok-qr/embed.ts';

export const head: PageHead = {title: texts.messages.title, description: texts.messages.description};

export default function OneTimeMessagesPage() {
  return (
    <div className="app-page tool-page vok-page">
      <ToolHeader
        icon={<Flame size={22} />}
        title={texts.messages.title}
        description={texts.messages.intro}
        shareSlug="one-time-message"
      />
      <section className="tool-surface">
        <VokQrForm />
      </section>
    </div>
  );
}

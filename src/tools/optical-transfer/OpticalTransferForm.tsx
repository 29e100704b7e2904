/** One device plays a file as QR codes and another films them. This is the choice between the two roles. */

import {ArrowRight, Camera, Radio, Send} from 'lucide-react';
import {useEffect, useRef, useState} from 'react';
import texts from '#texts/tools/optical-transfer';
import {OptionFace} from '../../ui/OptionFace.tsx';
import {OpticalNotice} from './pieces.tsx';
import {OpticalReceiveView} from './receive/OpticalReceiveView.tsx';
import {OpticalSendView} from './send/OpticalSendView.tsx';
import './optical-transfer.css';

const roles = [
  {key: 'send', Icon: Send},
  {key: 'receive', Icon: Camera},
] as const;

type Role = (typeof roles)[number]['key'];

export function OpticalTransferForm() {
  const [role, setRole] = useState<Role>();
  const [lastRole, setLastRole] = useState<Role>();
  const reset = () => {
    setLastRole(role);
    setRole(undefined);
  };
  return (
    <div className="optical-workspace">
      {role === 'send' && <OpticalSendView onReset={reset} />}
      {role === 'receive' && <OpticalReceiveView onReset={reset} />}
      {!role && <RoleChooser lastRole={lastRole} onChoose={setRole} />}
    </div>
  );
}

function RoleChooser({lastRole, onChoose}: {lastRole?: Role; onChoose: (role: Role) => void}) {
  const lastButton = useRef<HTMLButtonElement>(null);
  useEffect(() => lastButton.current?.focus(), []);
  return (
    <div className="tool-form">
      <div className="optical-role-grid">
        {roles.map(({key, Icon}) => (
          <button
            key={key}
            ref={key === lastRole ? lastButton : undefined}
            type="button"
            className="option-tile"
            onClick={() => onChoose(key)}
          >
            <OptionFace Icon={Icon} Arrow={ArrowRight} title={texts.roles[key].title} hint={texts.roles[key].line} />
          </button>
        ))}
      </div>
      <OpticalNotice>
        <Radio size={16} />
        {texts.offlineNotice}
      </OpticalNotice>
    </div>
  );
}

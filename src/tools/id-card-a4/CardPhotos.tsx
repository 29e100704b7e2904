/** The two slots, and the three ways into them: the chooser, the phone's camera and the app's own. */
import {ArrowLeftRight} from 'lucide-react';
import {type ChangeEvent, useRef, useState} from 'react';
import {flushSync} from 'react-dom';
import texts from '#texts/tools/id-card-a4';
import {takeChosenFiles} from '../../files/chosen-files.ts';
import {PHOTO_ACCEPT} from '../../files/load-image.ts';
import {Button} from '../../ui/Button.tsx';
import type {Slot} from './editor-state.ts';
import {CameraDialog} from './side/CameraDialog.tsx';
import {CardSlot} from './side/CardSlot.tsx';
import type {Sides} from './side/side.ts';

type Props = {
  sides: Sides;
  activeSide: Slot;
  allowCamera: boolean;
  onPhoto: (slot: Slot, photo: File) => void;
  onActivate: (slot: Slot) => void;
  onSwap: () => void;
};

export function CardPhotos({sides, activeSide, allowCamera, onPhoto, onActivate, onSwap}: Props) {
  const picker = useRef<HTMLInputElement>(null);
  const captureChooser = useRef<HTMLInputElement>(null);
  const pickTarget = useRef<Slot>(0);
  const [cameraOpener, setCameraOpener] = useState<HTMLElement>();

  const pick = (slot: Slot) => {
    pickTarget.current = slot;
    picker.current!.click();
  };
  const shoot = (slot: Slot, button: HTMLElement) => {
    pickTarget.current = slot;
    if (matchMedia('(pointer: coarse)').matches) captureChooser.current!.click();
    else setCameraOpener(button);
  };
  const takeChosen = ({currentTarget: chooser}: ChangeEvent<HTMLInputElement>) => {
    const [photo] = takeChosenFiles(chooser);
    if (photo) onPhoto(pickTarget.current, photo);
  };
  const takeCaptured = (photo: File) => {
    flushSync(() => setCameraOpener(undefined)); // the opener gets its focus back before loading disables it
    onPhoto(pickTarget.current, photo);
  };

  return (
    <section className="id-card-section">
      <input ref={picker} type="file" hidden accept={PHOTO_ACCEPT} onChange={takeChosen} />
      <input ref={captureChooser} type="file" hidden accept="image/*" capture="environment" onChange={takeChosen} />
      <div className="id-card-row">
        <h2>{texts.photos}</h2>
        {sides.every(Boolean) && (
          <Button variant="secondary" small onClick={onSwap}>
            <ArrowLeftRight size={16} />
            {texts.swap}
          </Button>
        )}
      </div>
      <div className="id-card-slots">
        {([0, 1] as const).map((slot) => (
          <CardSlot
            key={slot}
            name={texts.sides[slot]!}
            side={sides[slot]}
            isActive={slot === activeSide}
            onActivate={() => onActivate(slot)}
            onPick={() => pick(slot)}
            onShoot={allowCamera ? (button) => shoot(slot, button) : undefined}
          />
        ))}
      </div>
      {cameraOpener && (
        <CameraDialog returnFocus={cameraOpener} onCapture={takeCaptured} onClose={() => setCameraOpener(undefined)} />
      )}
    </section>
  );
}

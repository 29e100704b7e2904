import {useLayoutEffect, useRef, useState} from 'react';
import texts from '#texts/tools/relatives';
import {Button} from '../../ui/Button.tsx';
import {LocalProcessingNote} from '../../ui/notices.tsx';
import {kinshipStateOf, kinshipTermOf, nextKinshipState} from './kinship.ts';
import {kinshipRelations, type RelationGroup, type RelationKey, relationGroups} from './kinship-relations.ts';
import './relatives.css';

export function RelativesForm() {
  const [chain, setChain] = useState<RelationKey[]>([]);
  const state = kinshipStateOf(chain);
  const isEmpty = chain.length === 0;
  const panel = useRef<HTMLElement>(null);
  // A press may disable its own button, which would leave the keyboard nowhere.
  useLayoutEffect(() => {
    if (document.activeElement?.matches(':disabled')) panel.current?.focus({preventScroll: true});
  });
  return (
    <div className="tool-form relatives-form">
      <section ref={panel} className="result-card relatives-panel" tabIndex={-1} aria-live="polite">
        {isEmpty ? <p className="relatives-hint">{texts.startHint}</p> : <Relative chain={chain} state={state} />}
      </section>
      <div className="relatives-groups">
        {relationGroups.map((group) => (
          <RelationButtons key={group} group={group} state={state} onPress={(key) => setChain([...chain, key])} />
        ))}
      </div>
      <div className="relatives-buttons">
        <Button variant="outline" disabled={isEmpty} onClick={() => setChain(chain.slice(0, -1))}>
          {texts.undo}
        </Button>
        <Button variant="outline" disabled={isEmpty} onClick={() => setChain([])}>
          {texts.reset}
        </Button>
      </div>
      <LocalProcessingNote note={texts.privacy} />
    </div>
  );
}

const Relative = ({chain, state}: {chain: RelationKey[]; state: string}) => (
  <>
    <div className="relatives-chain">
      <p>
        <span>{texts.chain}</span>
        {[texts.self, ...chain.map((key) => texts.relations[key])].join(' → ')}
      </p>
    </div>
    <p className="relatives-term">
      <small>{texts.term}</small> <strong lang="zh-CN">{kinshipTermOf(state)}</strong>
    </p>
  </>
);

type RelationButtonsProps = {group: RelationGroup; state: string; onPress: (key: RelationKey) => void};

function RelationButtons({group, state, onPress}: RelationButtonsProps) {
  const headingId = `relatives-${group}`;
  const relations = kinshipRelations.filter((relation) => relation.group === group);
  return (
    <div className="field">
      <h2 id={headingId} className="field-label">
        {texts.groups[group]}
      </h2>
      <fieldset className="relatives-buttons" aria-labelledby={headingId}>
        {relations.map(({key, label}) => (
          <Button
            key={key}
            variant="secondary"
            disabled={nextKinshipState(state, key) === undefined}
            onClick={() => onPress(key)}
          >
            {label}
          </Button>
        ))}
      </fieldset>
    </div>
  );
}

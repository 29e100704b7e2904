import texts from '#texts/tools/unit-converter';
import type {TopicCategory} from '../catalog/unit.ts';
import {topicCategoryLabels, topicCategoryOrder} from '../l10n/converter.ts';
import {useKeptInView} from './use-kept-in-view.ts';

export function TopicChips({chosen, onPress}: {chosen?: TopicCategory; onPress: (topic: TopicCategory) => void}) {
  const row = useKeptInView<HTMLFieldSetElement>(chosen);
  return (
    <fieldset ref={row} className="chip-row" aria-label={texts.topics}>
      {topicCategoryOrder.map((topic) => (
        <button
          key={topic}
          type="button"
          className="chip"
          aria-pressed={topic === chosen}
          onClick={() => onPress(topic)}
        >
          {topicCategoryLabels[topic].label}
        </button>
      ))}
    </fieldset>
  );
}

/*
 * Draws the choice between formatting and minifying. A press hands on `{mode}` as a partial
 * change, the shape that `choose` of `useCodeInput` merges into the options.
 */
import texts from '#texts/forms/code-form';
import {ChoiceButtons} from '../../ui/ChoiceButtons.tsx';
import type {CodeMode} from './formatter.ts';

const modes = (['format', 'minify'] as const).map((key) => ({key, label: texts.modes[key]}));

export const CodeModeSwitch = ({mode, onChoose}: {mode: CodeMode; onChoose: (change: {mode: CodeMode}) => void}) => (
  <ChoiceButtons choices={modes} isChosen={({key}) => key === mode} onPress={({key}) => onChoose({mode: key})} />
);

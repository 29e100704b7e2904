/** What the editor holds, and what each event makes of it. A PDF never outlasts the sides and the mark it was made of. */
import type {FileOutput} from '../../files/file-output.ts';
import type {IdCardSide, Sides} from './side/side.ts';

/** The front or the back. */
export type Slot = 0 | 1;
/** Named as its text is. */
type Failure = 'readError' | 'pdfError' | 'needTwo' | 'loadError';

export type EditorState = {
  sides: Sides;
  activeSide: Slot;
  /** The side as it was loaded or chosen, which brings the corner editor into view. A turn doesn't: its button would move. */
  presented: IdCardSide | undefined;
  mark: string;
  output: FileOutput | undefined;
  working: boolean;
  /** A new record for each failure, so that the same one is brought into view again. */
  error: {text: Failure} | undefined;
};

export type EditorEvent =
  | {kind: 'loading' | 'exporting' | 'swapped'}
  | {kind: 'loaded'; slot: Slot; side: IdCardSide}
  | {kind: 'loadedBoth'; sides: Sides}
  | {kind: 'exported'; output: FileOutput}
  | {kind: 'failed'; text: Failure}
  | {kind: 'activated'; slot: Slot}
  | {kind: 'adjusted'; side: IdCardSide}
  | {kind: 'marked'; mark: string};

export const EMPTY_EDITOR: EditorState = {
  sides: [undefined, undefined],
  activeSide: 0,
  presented: undefined,
  mark: '',
  output: undefined,
  working: false,
  error: undefined,
};

export function nextState(state: EditorState, event: EditorEvent): EditorState {
  switch (event.kind) {
    case 'loading':
      return {...state, working: true};
    case 'exporting':
      return {...state, working: true, error: undefined};
    case 'loaded':
      return {
        ...placeSide(state, event.slot, event.side),
        activeSide: event.slot,
        presented: event.side,
        working: false,
      };
    case 'loadedBoth':
      return {...withSides(state, event.sides), presented: event.sides[0], working: false};
    case 'exported':
      return {...state, output: event.output, working: false};
    case 'failed':
      return {...state, error: {text: event.text}, working: false};
    case 'activated':
      return {...state, activeSide: event.slot, presented: state.sides[event.slot]};
    case 'adjusted':
      // A disabled handle still hears the pointer, and the PDF under way would miss the move.
      return state.working ? state : placeSide(state, state.activeSide, event.side);
    case 'swapped':
      return {
        ...state,
        sides: [state.sides[1], state.sides[0]],
        activeSide: state.activeSide ? 0 : 1,
        output: undefined,
      };
    case 'marked':
      return {...state, mark: event.mark, output: undefined};
  }
}

const withSides = (state: EditorState, sides: Sides) => ({...state, sides, output: undefined, error: undefined});

const placeSide = (state: EditorState, slot: Slot, side: IdCardSide) =>
  withSides(state, slot === 0 ? [side, state.sides[1]] : [state.sides[0], side]);

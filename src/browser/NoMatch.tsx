import {Search} from 'lucide-react';
import texts from '#texts/browser';

type Props = {
  /** Until the search's data has arrived, something may match after all. */
  canTell: boolean;
  className?: string;
};

export const NoMatch = ({canTell, className = ''}: Props) => (
  <div className={`app-empty ${className}`.trim()}>
    <Search size={24} />
    <p>{canTell ? texts.noMatch : texts.loading}</p>
  </div>
);

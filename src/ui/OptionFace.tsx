import type {LucideIcon} from 'lucide-react';
import './option-tile.css';

type Props = {Icon: LucideIcon; Arrow?: LucideIcon; title: string; hint: string};

/** The inside of a button or link of the class `option-tile`. */
export const OptionFace = ({Icon, Arrow, title, hint}: Props) => (
  <>
    <span className="option-tile-icon">
      <Icon size={21} strokeWidth={1.75} />
    </span>
    <span>
      <strong>{title}</strong>
      <small>{hint}</small>
    </span>
    {Arrow && <Arrow size={18} />}
  </>
);

import './file-caption.css';

/** The chosen file's name, and at the line's end its size or what else is known of it. */
export const FileCaption = ({name, details}: {name: string; details: string}) => (
  <p className="file-caption">
    <bdi title={name}>{name}</bdi>
    <small>{details}</small>
  </p>
);

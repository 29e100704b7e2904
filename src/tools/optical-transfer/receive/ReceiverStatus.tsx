/** How far the file has come, how fast, and how to hold the camera. */
import texts from '#texts/tools/optical-transfer';
import {fillText} from '../../../lib/fill-text.ts';
import {useForegroundInterruption} from '../use-foreground-interruption.ts';
import {scanGuidanceText} from './aiming.ts';
import type {Scan} from './camera-loop.ts';

/**
 * Holds no progress of its own; everything but the interruption comes from `scan`. While `total`
 * is 0 there is no percentage, and a progress element without a value shows as indeterminate. With
 * 7 of 9 blocks it shows 77, with 9 of 9 it stays at 99.
 */
export function ReceiverStatus({scan}: {scan: Scan}) {
  const {received, total, guidance} = scan;
  // Gets false once the scan has failed. The answer is used as a key of `texts.scanDetail`, so
  // each value it can take needs a text there.
  const interruption = useForegroundInterruption(!scan.failure);
  // Never 100: a file is whole only when it has passed its check, and then this screen is gone.
  const percent = total > 0 ? Math.min(99, Math.floor((100 * received) / total)) : undefined;
  return (
    <div className="optical-receiver-status">
      <p className="optical-progress-copy">
        <span role="status">{percent === undefined ? texts.scanning.waiting : texts.scanning.receiving}</span>
        <strong>
          {percent === undefined
            ? texts.scanning.startAnywhere
            : fillText(texts.scanning.blocks, {received, total, percent})}
        </strong>
      </p>
      <progress className="progress optical-progress" aria-label={texts.scanning.progress} max={100} value={percent} />
      <p className={`optical-scan-guidance optical-scan-guidance-${guidance}`}>
        {scanGuidanceText(guidance, scan.notSeen)}
      </p>
      <fieldset className="optical-rates" aria-label={texts.rates.label}>
        <Rate text={texts.rates.valid} value={scan.effectiveFps} decimals={1} />
        <Rate text={texts.rates.speed} value={scan.transferRate} decimals={1} />
        <Rate text={texts.rates.camera} value={scan.cameraFps} decimals={0} />
      </fieldset>
      <div className="optical-scan-notes">
        <p>{remainingText(scan)}</p>
        <p className="optical-scan-detail">{fillText(texts.scanDetail[interruption], {surface: texts.surface})}</p>
      </div>
    </div>
  );
}

function Rate({text, value, decimals}: {text: string; value: number; decimals: number}) {
  // Split rather than filled in, so that the number can have an element of its own: "Speed {value}
  // KB/s" gives "Speed " and " KB/s". A text without the marker leaves `unit` undefined, which
  // renders nothing.
  const [label, unit] = text.split('{value}');
  return (
    <p>
      <span>{label}</span>
      <strong>{value > 0 ? value.toFixed(decimals) : '—'}</strong>
      {unit}
    </p>
  );
}

function remainingText({received, total}: Scan) {
  // Must come first: before the first frame both numbers are 0, and the comparison below would
  // call that verifying.
  if (total === 0) return texts.scanning.remainingUnknown;
  return received === total ? texts.scanning.verifying : fillText(texts.scanning.remaining, {count: total - received});
}

export const clamp = (value: number, lowest: number, highest: number) => Math.max(lowest, Math.min(value, highest));

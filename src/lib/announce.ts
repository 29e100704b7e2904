/** Says something once to those who listen to the page: what a sighted user sees happen without a text of its own. */

/** The id of the one live region that the frame keeps on every screen. */
export const ANNOUNCEMENTS = 'announcements';

export function announce(text: string) {
  const region = document.getElementById(ANNOUNCEMENTS);
  if (!region) return;
  region.textContent = '';
  // The same sentence again is only a change, and so only read, after the region has been empty for a moment.
  setTimeout(() => {
    region.textContent = text;
  }, 50);
}

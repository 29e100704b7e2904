/** The address that a code's text may be opened at. Anybody can print a QR code, so only the web's schemes count. */
export function webLinkOf(text: string) {
  try {
    const {protocol, href} = new URL(text);
    return protocol === 'http:' || protocol === 'https:' ? href : undefined;
  } catch {
    return undefined;
  }
}

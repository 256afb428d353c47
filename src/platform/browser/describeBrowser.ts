/** In this order, since later browsers also name the earlier ones. */
const browsers = [
  ['Chrome', /Chrome\/([\d.]+)/],
  ['Firefox', /Firefox\/([\d.]+)/],
  ['Safari', /Version\/([\d.]+).*Safari/],
  ['IE', /(?:MSIE |Trident.*rv:)([\d.]+)/],
] as const;

/** "Desktop Firefox 128.0", or "Desktop" for a browser that is not known. */
export function describeBrowser(userAgent: string): string {
  for (const [name, pattern] of browsers) {
    const version = pattern.exec(userAgent)?.[1];
    if (version) return `Desktop ${name} ${version}`;
  }
  return 'Desktop';
}

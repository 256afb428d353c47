/**
 * Writes nested values as the XML of a property list: write calls itself for lists and
 * dictionaries, and propertyList sets the head around the result. Numbers have no form here, so
 * they must come as strings.
 */
type Property = string | boolean | readonly Property[] | { readonly [key: string]: Property };

/**
 * The ampersand goes first; otherwise the one in a fresh `&lt;` would be escaped again, to
 * `&amp;lt;`.
 */
const escaped = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');

function write(property: Property): string {
  if (typeof property === 'string') return `<string>${escaped(property)}</string>`;
  if (typeof property === 'boolean') return `<${property}/>`;
  if (Array.isArray(property)) return `<array>${property.map(write).join('')}</array>`;
  const entries = Object.entries(property).map(([key, value]) => `<key>${key}</key>${write(value)}\n`);
  return `<dict>\n${entries.join('')}</dict>`;
}

/** The text of one of Apple's property lists. */
export const propertyList = (properties: Readonly<Record<string, Property>>): string =>
  `<?xml version="1.0" encoding="UTF-8"?>
<!DOCTYPE plist PUBLIC "-//Apple//DTD PLIST 1.0//EN" "http://www.apple.com/DTDs/PropertyList-1.0.dtd">
<plist version="1.0">${write(properties)}</plist>
`;

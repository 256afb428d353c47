import { fingerLifted } from './fingerLifted';

export async function copyText(text: string): Promise<void> {
  await fingerLifted();
  if (navigator.clipboard) return navigator.clipboard.writeText(text);
  // Pages without a secure address have no clipboard of their own; a selected field can still be copied.
  const field = document.createElement('textarea');
  field.value = text;
  field.style.cssText = 'position: fixed; opacity: 0; user-select: text';
  document.body.append(field);
  field.select();
  const isCopied = document.execCommand('copy');
  field.remove();
  if (!isCopied) throw new Error('The browser refused to copy');
}

// The texts of the menus in the child's language. They are part of the app, so that no menu waits for a pack.
import type { Language } from './session';

export async function menuTexts(language: Language): Promise<Record<string, string>> {
  const { textsIn } = await import('../../content/menus/lang');
  return textsIn(language);
}

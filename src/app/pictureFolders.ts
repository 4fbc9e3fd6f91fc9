// The folders of a family's pictures and of their frame lists, below the content root, for the pack builder and the app.
const COMMON: Record<string, { pictures: string; frames: string }> = {
  shared: { pictures: 'assets/commonAssets', frames: 'json/commonJson' },
  menus: { pictures: 'assets/gradeSelectionScreenAssets', frames: 'json/gradeSelectionScreenJson' },
};

export const pictureFolders = (family: string) =>
  COMMON[family] ?? { pictures: `assets/gradeAssets/${family}`, frames: `json/gradeJson/${family}` };

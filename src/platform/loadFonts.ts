import { loadAsync } from 'expo-font';

/** Takes font files by family name. It ends when texts may be drawn, at worst in the system's font. */
export const loadFonts = (files: Record<string, number>) => loadAsync(files).catch(() => {});

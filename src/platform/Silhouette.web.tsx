import type { SilhouetteProps } from './Silhouette';

/** One masked element. A tinted image takes seven, and a filter that is slow to paint. */
export function Silhouette({ source, color, size }: SilhouetteProps) {
  const mask = `url("${(source as { uri: string }).uri}") center / cover`;
  return <div style={{ width: size, height: size, background: String(color), mask, WebkitMask: mask }} />;
}

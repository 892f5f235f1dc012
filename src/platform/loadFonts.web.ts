/** A browser draws at once, and its texts change to a font that arrives after them. */
export async function loadFonts(files: Record<string, number>) {
  for (const [family, address] of Object.entries(files)) {
    const face = new FontFace(family, `url("${address}")`, { display: 'swap' });
    document.fonts.add(face);
    face.load().catch(() => {});
  }
}

const SIZE = 24;

/** An icon as a complete document: with a size of its own and painted in the current colour. */
function markup(svg) {
  const [tag] = svg.match(/<svg[^>]*>/);
  const missing = [
    / width=/.test(tag) ? '' : ` width="${SIZE}" height="${SIZE}"`,
    / fill=/.test(tag) ? '' : ' fill="currentColor"',
  ];
  return svg
    .trim()
    .replace(/<title>.*?<\/title>/, '')
    .replace('<svg', `<svg${missing.join('')}`);
}

module.exports = {
  /** For Metro: importing an .svg file gives its markup; all else is left to Expo. */
  transform: (file) =>
    require('@expo/metro-config/babel-transformer').transform(
      file.filename.endsWith('.svg')
        ? { ...file, src: `export default ${JSON.stringify(markup(file.src))};` }
        : file,
    ),
  /** For Jest. */
  process: (svg) => ({ code: `module.exports = ${JSON.stringify(markup(svg))};` }),
};

const { cpSync, existsSync } = require('node:fs');
const { dirname, join } = require('node:path');

const manifest = require.resolve('@mediapipe/selfie_segmentation/package.json');

/**
 * Puts the try-on's model among the files that the browser gets from the app's own origin. Their folder is named after
 * their version, so that they may be cached for good.
 */
exports.copyTryOnModel = (root) => {
  const folder = join(root, 'public/try-on', require(manifest).version);
  const isNeeded = (file) => !/landscape|\.md$|\.d\.ts$|package\.json$/.test(file);
  if (!existsSync(folder)) cpSync(dirname(manifest), folder, { recursive: true, filter: isNeeded });
};

declare module '*.svg' {
  /** The icon's markup, painted in the current colour. */
  const markup: string;
  export default markup;
}

declare module '*.png' {
  const picture: import('react-native').ImageRequireSource;
  export default picture;
}

declare module '*.webp' {
  const picture: import('react-native').ImageRequireSource;
  export default picture;
}

interface WebPageProps {
  uri: string;
  onLoadEnd: () => void;
}

export function WebPage({ uri, onLoadEnd }: WebPageProps) {
  return <iframe src={uri} title={uri} onLoad={onLoadEnd} style={{ flex: 1, border: 0 }} />;
}

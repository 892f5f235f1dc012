export interface FullScreenVideoProps {
  url: string;
  onClose: () => void;
}

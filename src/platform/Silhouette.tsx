import type { ColorValue, ImageSourcePropType } from 'react-native';
import { Image } from 'react-native';

export interface SilhouetteProps {
  /** A square picture that is packaged with the app. */
  source: ImageSourcePropType;
  color: ColorValue;
  size: number;
}

/** A picture's outline, filled with one color. */
export const Silhouette = ({ source, color, size }: SilhouetteProps) => (
  <Image source={source} style={{ width: size, height: size, tintColor: color }} />
);

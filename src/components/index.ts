/** The controls that screens use most. Nothing in this folder imports from here. */
export { AddressInfoCell } from './AddressInfoCell';
export { Badge } from './Badge';
export { OptionsBottomSheet } from './BottomSheet';
export { Button } from './Button';
export { ButtonWithDiscount } from './ButtonWithDiscount';
export { Card } from './Card';
export { Chevron } from './Chevron';
export { ErrorScreen } from './ErrorScreen';
export { Dropdown } from './Dropdown';
export { Footer } from './Footer';
export {
  HeaderBackButton,
  HeaderButton,
  HeaderLogoTitle,
  HeaderNotifications,
  HeaderShopBag,
} from './Header';
export { ImageMarker } from './ImageMarker';
export { ImageSlider } from './ImageSlider';
export { InfoAccordion } from './InfoAccordion';
export { InfoCard } from './InfoCard';
export { Input } from './Input';
export { ItemListCard } from './ItemListCard';
export { ListItem } from './ListItem';
export { Loader } from './Loader';
export { Modal } from './Modal';
export { PillMultiSelect } from './PillMultiSelect';
export { ProgressBar } from './ProgressBar';
export { PropertyCheck } from './PropertyCheck';
export { RadioButton } from './RadioButton';
export { RoundIconButton } from './RoundIconButton';
export { Separator } from './Separator';
export { TimeRange } from './TimeRange';
export { TouchableOpacity } from './TouchableOpacity';

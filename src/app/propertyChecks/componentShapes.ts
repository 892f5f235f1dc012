import { z } from 'zod';

import { AddressInfoCell } from '@/components/AddressInfoCell';
import { Button } from '@/components/Button';
import { ImageSlider } from '@/components/ImageSlider';
import { ImageView } from '@/components/ImageSlider/ImageView';
import { Slide } from '@/components/ImageSlider/Slide';
import { ShopItem } from '@/components/ShopItem';
import { Toast } from '@/components/Toast/Toast';
import { ShopCategoryItemList } from '@/screens/shop/ShopScreen/ShopCategoryItemList';

import * as shapes from './shapes';
import { shape } from './shapes';

const listOf = z.array;
const shopItem = z.union([shapes.shopCategoryItemShape, shapes.shopItemOfTypeShape]);

/** By the component itself, since names repeat: the properties it needs, and those it may go without. */
export const componentShapes = new Map<unknown, z.ZodObject>([
  [AddressInfoCell, shape({}, { address: shapes.locationShape })],
  [Button, shape({}, { image: shapes.buttonImageShape })],
  [ImageSlider, shape({ images: listOf(shapes.imageUrlShape), imagesLarge: listOf(shapes.imageUrlShape) })],
  [ImageView, shape({ images: listOf(shapes.imageUrlShape) })],
  [ShopCategoryItemList, shape({ items: listOf(shapes.shopCategoryItemShape) })],
  [ShopItem, shape({ item: shopItem })],
  [Slide, shape({ image: shapes.imageUrlShape })],
  [Toast, shape({}, { body: shapes.toastBodyShape })],
]);

/*
 * Renders the folded ingredients section of a product page. The product's own parts come first,
 * then the text of the included shot, then that of the recommended add-on. The three sources are
 * brought to one shape of title and value, and without a single value no section is drawn.
 */
import { View } from 'react-native';

import { Html } from '@/components/Html';
import { textStyles } from '@/components/tokens';
import type { RecommendedAddOn } from '@/data/records/productPage';
import type { ProductDetails } from '@/data/records/shop';
import { strings } from '@/text/strings';

import { FoldedSection } from './FoldedSection';

const texts = strings.PDP_SCREEN.ingredients;
const SHOTS = new Map([
  ['ASH', { title: texts.ashTitle, value: texts.ashDesc }],
  ['ICE', { title: texts.iceTitle, value: texts.iceDesc }],
]);
const TITLE_LOOK = { p: textStyles.P1_B };

/** Labels shout; the first letter may stand behind markup. */
const asSentence = (html: string) =>
  html.toLowerCase().replace(/^(\s*(?:<[^>]*>\s*)*)(.)/, (_, tags, first) => tags + first.toUpperCase());

interface IngredientsProps {
  ingredients: ProductDetails['ingredientsFactsheet'];
  includesChromelle?: string;
  recommendedAddOn?: RecommendedAddOn | null;
}

export function Ingredients({
  ingredients,
  includesChromelle = '',
  recommendedAddOn: addOn,
}: IngredientsProps) {
  // A part without a value drops out here, as does the undefined that `SHOTS.get` gives for an
  // empty or unknown code. A part that has only a value stays and is shown without a heading.
  const parts = [
    ...(ingredients ?? []),
    SHOTS.get(includesChromelle),
    addOn?.name ? { title: addOn.name, value: addOn.ingredients } : undefined,
  ].flatMap((part) => (part?.value ? [{ title: part.title, value: part.value }] : []));
  if (!parts.length) return null;
  return (
    <FoldedSection title={texts.title}>
      {parts.map(({ title, value }, index) => (
        <View key={index}>
          {!!title && <Html html={`<p>${title}</p>`} tagsStyles={TITLE_LOOK} />}
          <Html html={`<p>${asSentence(value)}</p>`} />
        </View>
      ))}
    </FoldedSection>
  );
}

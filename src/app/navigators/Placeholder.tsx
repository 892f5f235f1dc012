/*
 * Draws one scrolling page with the name and parameters of whatever route it was opened on, above
 * a row of buttons. The route comes from the navigator around it, so the same component can serve
 * different routes. Most buttons call a move of the navigation hook, while "Add to bag" dispatches
 * a request to the store instead. The chat button lies outside the scroll view, so it doesn't move
 * with the content.
 */
import { useRoute } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';

import { images } from '@/assets/images';
import { ChatFloatingButton } from '@/components/ChatFloatingButton';
import { Image } from '@/components/Image';
import { Text } from '@/components/Text';
import { TextButton } from '@/components/TextButton';
import { Colors } from '@/components/tokens';
import { addToCart } from '@/data/requests/bag';
import { useAppDispatch } from '@/data/store/hooks';
import { useNavigations } from '@/navigation/useNavigations';

/** Stands in for a screen that is still to come, with the ways that lead on from most screens. */
export function Placeholder() {
  // `params` is undefined on a route opened without any. The `?? {}` below then prints "{}", where
  // JSON.stringify(undefined) would give undefined and leave the name standing alone.
  const { name, params } = useRoute();
  const moves = useNavigations();
  const dispatch = useAppDispatch();
  return (
    <>
      <ScrollView testID="placeholder" style={styles.page} contentContainerStyle={styles.content}>
        <Image source={images.VQ_ROUND_LOGO} style={styles.logo} />
        <Text type="H1_KAPRA" color={Colors.brandColor1}>
          COMING SOON
        </Text>
        <Text type="P2" color={Colors.textColor3} textAlign="center">
          {name} {JSON.stringify(params ?? {}, null, 1)}
        </Text>
        <View style={styles.moves}>
          <TextButton text="Shop" onTap={moves.goToShop} />
          <TextButton text="Bag" onTap={() => moves.goToCart()} />
          <TextButton
            text="Add to bag"
            onTap={() => dispatch(addToCart({ productId: 1, qty: 1, subscription: 0 }))}
          />
          <TextButton text="Product" onTap={() => moves.goToColorPDP({ code: 'chestnut-brown-5n' }, false)} />
          <TextButton text="Quiz" onTap={() => moves.goToQuiz()} />
          <TextButton text="Book" onTap={() => moves.startAnAppointment()} />
          <TextButton
            text="Try on"
            onTap={() => moves.navigate('TryHairColorScreen', { originalProductCode: 'chestnut-brown-5n' })}
          />
        </View>
      </ScrollView>
      <ChatFloatingButton />
    </>
  );
}

/**
 * With flexGrow the content fills the page and centres when it is short, yet can still grow past
 * it and scroll when the parameters are long.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.uiColor11 },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 32 },
  logo: { width: 88, height: 88 },
  moves: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 20, marginTop: 16 },
});

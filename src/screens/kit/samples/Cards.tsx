/*
 * Shows cards, badges, list rows and other small display parts with fixed sample data. Nothing
 * here keeps state, and the handlers that a part is given do nothing, so a press on a row or a
 * removal changes no data. The samples favour edge values, such as a price of zero, a long name or
 * an empty second address line.
 */
import { StyleSheet, View } from 'react-native';

import { AddressInfoCell } from '@/components/AddressInfoCell';
import { Badge } from '@/components/Badge';
import { Card, FramedCard } from '@/components/Card';
import { Chevron } from '@/components/Chevron';
import { Row } from '@/components/Grid';
import { ImageMarker } from '@/components/ImageMarker';
import { InfoAccordion } from '@/components/InfoAccordion';
import { InfoCard } from '@/components/InfoCard';
import { ItemListCard } from '@/components/ItemListCard';
import { ListItem } from '@/components/ListItem';
import { ProgressBar } from '@/components/ProgressBar';
import { PropertyCheck } from '@/components/PropertyCheck';
import { Text } from '@/components/Text';
import { Colors } from '@/components/tokens';

import { Sample } from '../Sample';

/**
 * The street, city and region are in lower case on purpose of the sample: they show what
 * AddressInfoCell makes of text in that form. The second address sample copies this object and
 * empties street_2, so a change here shows in both.
 */
const address = {
  first_name: 'Paula',
  last_name: 'Reyes',
  street_1: '1200 congress avenue',
  street_2: 'apt 4',
  city: 'austin',
  region: 'tx',
  post_code: '78701',
};

/**
 * The progress values include 1.4, which is past the full 1, and the title names the bar 100 %, so
 * this sample covers a value out of range. The values double as keys and must differ. The promos
 * pair a negative price and a code with a zero price and a long name without one. In the menu, the
 * last row has no onPress and so shows a row that leads nowhere. The two accordions differ in
 * their start: the second is told to begin open.
 */
export const Cards = () => (
  <>
    <Sample title="Card">
      <Card>
        <Text>Your next box ships on March 7.</Text>
      </Card>
    </Sample>
    <Sample title="Framed card">
      <FramedCard borderColor={Colors.ctaColor1}>
        <Text>Visa ending in 4242</Text>
      </FramedCard>
    </Sample>
    <Sample title="Info card">
      <InfoCard
        info={[
          { type: 'split', title: 'Name', data: 'Paula Reyes' },
          { type: 'split', title: 'Salon', data: 'South Congress, Austin' },
          { type: 'full', title: 'Note', data: <Text type="P3">Please arrive ten minutes early.</Text> },
        ]}
      />
    </Sample>
    <Sample title="Item list card">
      <ItemListCard
        title="Promos"
        items={[
          { name: 'Welcome offer', price: -12.5, code: 'WELCOME' },
          { name: 'Included in your membership, for every visit of this year', price: 0 },
        ]}
        onRemoveItem={() => {}}
      />
    </Sample>
    <Sample title="Badges">
      <Row gap={8}>
        <Badge backgroundColor={Colors.ctaColor1}>
          <Text type="P2_B" color={Colors.uiColor1}>
            Member price
          </Text>
        </Badge>
      </Row>
    </Sample>
    <Sample title="Progress: 0, 30, 100 %">
      {[0, 0.3, 1.4].map((progress) => (
        <ProgressBar key={progress} progress={progress} />
      ))}
    </Sample>
    <Sample title="Ribbon">
      <View style={styles.picture}>
        <ImageMarker text="Best match" cornerRadius={102} />
        <ImageMarker text="Best match" cornerRadius={102} alignment="right" />
      </View>
    </Sample>
    <Sample title="Accordion">
      <InfoAccordion title="Why did we pick this shade?">
        <Text type="P3">It is the closest to your natural colour.</Text>
      </InfoAccordion>
      <InfoAccordion title="How long does it last?" initiallyCollapsed={false}>
        <Text type="P3">Six to eight weeks.</Text>
      </InfoAccordion>
    </Sample>
    <Sample title="Chevrons">
      <Row gap={24} crossAxisAlignment="center">
        <Chevron direction="left" />
        <Chevron direction="up" />
        <Chevron direction="down" />
        <Chevron direction="right" />
      </Row>
    </Sample>
    <Sample title="Properties">
      <Row>
        <PropertyCheck text="Services" checked />
        <PropertyCheck text="Retail" trimMargins />
      </Row>
    </Sample>
    <Sample title="Menu">
      <View style={styles.menu}>
        <ListItem title="Orders" accessibilityHint="Opens your orders" isFirst navigates onPress={() => {}} />
        <ListItem title="Messages" accessibilityHint="" hasNotifications navigates onPress={() => {}} />
        <ListItem title="Version 1.0" accessibilityHint="" textType="P1" />
      </View>
    </Sample>
    <Sample title="Addresses">
      <AddressInfoCell address={address} />
      <AddressInfoCell address={{ ...address, street_2: '' }} isLast />
    </Sample>
  </>
);

/**
 * The ribbons need a surface to sit on, so this view has a fixed height and a colour of its own in
 * place of a picture.
 */
const styles = StyleSheet.create({
  picture: { height: 160, backgroundColor: Colors.uiColor10 },
  menu: { backgroundColor: Colors.uiColor1 },
});

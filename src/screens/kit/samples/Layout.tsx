/*
 * Shows the building blocks of a page: boxes, rows, circles, a grid, rules and bottom bars. It
 * keeps no state, and the two bar buttons do nothing.
 */
import { BoxView } from '@/components/BoxView';
import { Button } from '@/components/Button';
import { CircleView } from '@/components/CircleView';
import { DashedDivider } from '@/components/DashedDivider';
import { Footer } from '@/components/Footer';
import { Grid, Row } from '@/components/Grid';
import { Padding } from '@/components/Padding';
import { ScreenBottomSection } from '@/components/ScreenBottomSection';
import { Separator, Spacing } from '@/components/Separator';
import { Text } from '@/components/Text';
import { Colors } from '@/components/tokens';

import { Sample } from '../Sample';

/**
 * The third box turns off its own padding so that the Padding inside it alone sets the distance.
 * The grid's cells are numbered as hours from 9: row 1, column 2 gives 9 + 3 * 1 + 2, so 14:00.
 * The 3 in that sum is the number of columns and must change with the `columns` prop, or hours
 * would repeat or be left out. The rules run from a plain one through one with text to two dashed
 * ones.
 */
export const Layout = () => (
  <>
    <Sample title="Boxes">
      <BoxView backgroundColor={Colors.uiColor1}>
        <Text>Without a border</Text>
      </BoxView>
      <BoxView backgroundColor={Colors.uiColor1} borderColor={Colors.ctaColor1}>
        <Text>With a border</Text>
      </BoxView>
      <BoxView backgroundColor={Colors.uiColor1} noPadding>
        <Padding all={8} left={32}>
          <Text>With a padding of its own</Text>
        </Padding>
      </BoxView>
    </Sample>
    <Sample title="Row, spacing and circles">
      <Row crossAxisAlignment="center">
        <CircleView radius={16} color={Colors.brandColor1}>
          <Text type="P2_B" color={Colors.uiColor1}>
            1
          </Text>
        </CircleView>
        <Spacing space="lg" />
        <CircleView radius={24} color={Colors.uiColor10} />
      </Row>
    </Sample>
    <Sample title="Grid">
      <Grid
        columns={3}
        rows={2}
        cellHeight={45}
        gap={{ column: 8, row: 8 }}
        renderGridCell={({ column, row }) => (
          <BoxView backgroundColor={Colors.uiColor1} noPadding>
            <Text textAlign="center">{`${9 + 3 * row + column}:00`}</Text>
          </BoxView>
        )}
      />
    </Sample>
    <Sample title="Rules">
      <Separator />
      <Separator text="or" />
      <Separator isDashed />
      <DashedDivider />
    </Sample>
    <Sample title="Bottom bars">
      <ScreenBottomSection>
        <Button title="Continue" large onPress={() => {}} />
      </ScreenBottomSection>
      <Footer>
        <Button title="Add to bag" large onPress={() => {}} />
      </Footer>
    </Sample>
  </>
);

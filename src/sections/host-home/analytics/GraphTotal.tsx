import { Row } from '@/ui/layout/Row';
import { Text } from '@/ui/text/Text';
import { MediumS2 } from '@/ui/text/variants';
import { counted, totalText } from './viewsGraph';

/** The headline of a graph. */
export const GraphTotal = ({ total, noun }: { total: number; noun: string }) => (
  <Row items="baseline">
    <Text size="l2" family="SemiBold">
      {totalText(total)}
    </Text>
    <MediumS2 margin={{ left: 4 }}>{counted(noun, total)}</MediumS2>
  </Row>
);

import { ScrollView } from 'react-native';
import { Row } from '@/ui/layout/Row';
import { Text } from '@/ui/text/Text';
import {
  BoldItalicP,
  BoldM2,
  BoldP,
  MediumM1,
  MediumP,
  RegularP,
  RegularS1,
  RegularS2,
  SemiBoldM1,
} from '@/ui/text/variants';

/** Every size and face of the app's text. */
export const Page = () => (
  <ScrollView contentContainerStyle={{ padding: 16 }}>
    <SemiBoldM1>SemiBoldM1</SemiBoldM1>
    <MediumM1>MediumM1</MediumM1>
    <BoldM2>BoldM2</BoldM2>
    <BoldP>BoldP</BoldP>
    <BoldItalicP>BoldItalicP</BoldItalicP>
    <MediumP>MediumP</MediumP>
    <RegularP color="mediumGray">RegularP in mediumGray</RegularP>
    <RegularS1>RegularS1</RegularS1>
    <RegularS2 color="alertError500">RegularS2 in alertError500</RegularS2>
    <Row margin={{ top: 16 }} content="space-between" self="stretch">
      {(['xl', 'l1', 'l2', 'xs'] as const).map((size) => (
        <Text key={size} size={size} family="SemiBold">
          {size}
        </Text>
      ))}
    </Row>
  </ScrollView>
);

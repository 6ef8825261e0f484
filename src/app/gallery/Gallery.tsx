import { NavigationIndependentTree } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { createElement } from 'react';
import { ScrollView } from 'react-native';
import { TouchableRowChevron } from '@/ui/rows/TouchableRowChevron';
import type { DevelopmentParams } from '../routes/root';
import { pageNames, pageOf } from './pages';

/** Leads to the pages that show the components of the UI kit and the shared sheets in their states. */
export const Gallery = ({ navigation }: StackScreenProps<DevelopmentParams, 'Gallery'>) => (
  <ScrollView contentContainerStyle={{ paddingHorizontal: 16 }}>
    {pageNames.map((name) => (
      <TouchableRowChevron
        key={name}
        title={name}
        onPress={() => navigation.navigate('GalleryPage', { pageTitle: name })}
      />
    ))}
  </ScrollView>
);

/** A page that shows how its components navigate brings a small app of its own. */
export const GalleryPage = ({ route }: StackScreenProps<DevelopmentParams, 'GalleryPage'>) => (
  <NavigationIndependentTree>{createElement(pageOf(route.params.pageTitle))}</NavigationIndependentTree>
);

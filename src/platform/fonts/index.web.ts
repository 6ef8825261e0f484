import { loadAsync } from 'expo-font';
import type { LoadFonts } from './types';

export const loadFonts: LoadFonts = () =>
  loadAsync({
    'WorkSans-Regular': require('../../../assets/fonts/WorkSans-Regular.ttf'),
    'WorkSans-Medium': require('../../../assets/fonts/WorkSans-Medium.ttf'),
    'WorkSans-SemiBold': require('../../../assets/fonts/WorkSans-SemiBold.ttf'),
    'WorkSans-Bold': require('../../../assets/fonts/WorkSans-Bold.ttf'),
    'WorkSans-BoldItalic': require('../../../assets/fonts/WorkSans-BoldItalic.ttf'),
  });

/*
 * Holds the fixed list of spot types offered to dog owners, each with its name, picture, icon and
 * the search filter that belongs to it. The entries are plain data without any logic, and their
 * order in the array is the order in which a reader of the list meets them.
 */
import type { ImageRequireSource } from 'react-native';
import { Enclosure } from '@/data/schema/enumerations';
import { AmenityIcons } from '@/icons/AmenityIcons';
import { Icons } from '@/icons/Icons';
import type { Icon } from '@/icons/standardIcon';
import type { SearchFilter } from '@/sections/search/searchFilter';

interface SpotType {
  name: string;
  /**
   * Comes from require with a literal path, because the React Native bundler finds images while it
   * builds. A path put together at run time would not resolve.
   */
  image: ImageRequireSource;
  icon: Icon;
  /** What a search for them looks for. */
  filter: SearchFilter;
}

/**
 * Seven entries filter by amenities and the fully fenced one by enclosureType. Amenities may
 * overlap: 'Beach' stands in the list of the water parks and alone in that of the beaches.
 */
export const SPOT_TYPES: readonly SpotType[] = [
  {
    name: 'Dog water parks',
    image: require('../../../assets/spot-type-images/dog-water-park.png'),
    icon: Icons.KiddiePoolIcon,
    filter: { amenities: ['AllWaterParks', 'SwimmingPool', 'Beach', 'RiverStreamCreek', 'LakePond'] },
  },
  {
    name: 'Dog hiking trails',
    image: require('../../../assets/spot-type-images/dog-hiking.png'),
    icon: AmenityIcons.Trail,
    filter: { amenities: ['Trail'] },
  },
  {
    name: 'Indoor dog parks',
    image: require('../../../assets/spot-type-images/indoor-parks.png'),
    icon: AmenityIcons.Indoor,
    filter: { amenities: ['Indoor'] },
  },
  {
    name: 'Fully fenced dog parks',
    image: require('../../../assets/spot-type-images/fully-fenced.png'),
    icon: Icons.FenceOutlineIcon,
    filter: { enclosureType: Enclosure.FullyFenced },
  },
  {
    name: 'Dog beaches',
    image: require('../../../assets/spot-type-images/dog-beaches.png'),
    icon: AmenityIcons.Beach,
    filter: { amenities: ['Beach'] },
  },
  {
    name: 'Dog agility parks',
    image: require('../../../assets/spot-type-images/dog-agility.png'),
    icon: AmenityIcons.AgilityEquipment,
    filter: { amenities: ['AgilityEquipment'] },
  },
  {
    name: 'Dog fields',
    image: require('../../../assets/spot-type-images/dog-fields.png'),
    icon: AmenityIcons.Field,
    filter: { amenities: ['Field'] },
  },
  {
    name: 'Small dog parks',
    image: require('../../../assets/spot-type-images/small-dog-parks.png'),
    icon: AmenityIcons.SmallDog,
    filter: { amenities: ['SmallDog'] },
  },
];

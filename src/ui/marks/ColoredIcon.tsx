/*
 * Shows one of a fixed set of colored pictures by name. The bundler must see each path as a
 * literal in `require`, so a path can't be built from the name; a new picture needs its own entry,
 * and the type of `name` follows from the table.
 */
import { Image, type ImageStyle, type StyleProp } from 'react-native';

/** The pictures are made from the drawings beside them: `rsvg-convert --width 72`. */
const pictures = {
  ShieldWarning: require('../../../assets/icons-colored/shield-warning.png'),
  NoDog: require('../../../assets/icons-colored/no-dog.png'),
  Clean: require('../../../assets/icons-colored/clean.png'),
  Locker: require('../../../assets/icons-colored/locker.png'),
  DogLeash: require('../../../assets/icons-colored/dog-leash.png'),
  ShieldCheck: require('../../../assets/icons-colored/shield-check.png'),
  ClockCircle: require('../../../assets/icons-colored/time-clock-circle.png'),
  DogPoopClean: require('../../../assets/icons-colored/dog-poop-clean.png'),
  TaskListPin: require('../../../assets/icons-colored/task-list-pin.png'),
  ToiletSign: require('../../../assets/icons-colored/toilet-sign.png'),
};

interface ColoredIconProps {
  name: keyof typeof pictures;
  /**
   * Both width and height. The default of 24 uses all 72 pixels of a picture on a screen of
   * density 3.
   */
  size?: number;
  style?: StyleProp<ImageStyle>;
}

export const ColoredIcon = ({ name, size = 24, style }: ColoredIconProps) => (
  <Image source={pictures[name]} style={[{ width: size, height: size }, style]} />
);

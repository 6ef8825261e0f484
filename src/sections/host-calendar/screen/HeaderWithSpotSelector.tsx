/*
 * Adds a picture button to the back header for choosing another spot. The header and the calendar
 * screen are joined only by the route's params: the screen puts spots, currentSpot and onIconPress
 * there, and this component reads the first two while drawing and asks for the third at the press.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { BackTitleHeader } from '@/flows/headers/BackTitleHeader';
import { callHeaderParam, headerParam } from '@/flows/headers/headerParams';
import type { TitleHeaderProps } from '@/flows/headers/TitleHeader';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { IconButton } from '@/ui/buttons/IconButton';
import { SpotImage } from '@/ui/images/SpotImage';

type PicturedSpot = ComponentProps<typeof SpotImage>['spot'] & { title?: string | null };

/** With the spot on show, which leads a host of several spots to the others. */
export const HeaderWithSpotSelector = (props: TitleHeaderProps) => {
  const { route } = props;
  // Empty until there are spots in the params. With none or one there is nothing to choose, so no
  // button is drawn.
  const spots = (headerParam(route, 'spots') ?? []) as readonly PicturedSpot[];
  // The first spot stands in until the screen has named one. It is undefined for an empty list,
  // hence the optional title below.
  const shown = (headerParam(route, 'currentSpot') as PicturedSpot | undefined) ?? spots[0];
  return (
    <BackTitleHeader
      {...props}
      headerRight={() =>
        spots.length > 1 && (
          <IconButton
            aria-label={`Spot: ${shown?.title ?? ''}`}
            onPress={() => callHeaderParam(route, 'onIconPress')}
            style={styles.selector}
          >
            <SpotImage spot={shown} style={styles.picture} />
            <Icons.ChevronDownIcon size={12} color={Palette.deepGray} />
          </IconButton>
        )
      }
    />
  );
};

const styles = StyleSheet.create({
  selector: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  picture: { width: 24, height: 24, borderRadius: 4 },
});

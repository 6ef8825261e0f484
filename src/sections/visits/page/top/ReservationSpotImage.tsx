/*
 * Draws the picture at the head of the page with a close button, a status badge and the title over
 * it. Loading drives the look: until the picture reports that it has loaded, the title is black on
 * the pale backdrop; afterwards a dark gradient appears and the title turns white.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { guestVisitStatus } from '@/data/rules/bookings/guestVisitStatus';
import { getCroppedImage } from '@/data/rules/images';
import type { Visit } from '@/sections/booking/visit';
import { CloseRoundOutlineButton } from '@/ui/buttons/CloseRoundOutlineButton';
import { LoadableImage } from '@/ui/images/LoadableImage';
import { SemiBoldP } from '@/ui/text/variants';
import { hasTallCard } from '../visitRules';
import { BadgeVisitStatus } from './BadgeVisitStatus';

interface ReservationSpotImageProps {
  reservation: Visit;
  onImagePress: () => void;
  onClosePress: () => void;
}

/** The spot's picture with its title. The top card of the page lies over its lower edge. */
export const ReservationSpotImage = ({
  reservation,
  onImagePress,
  onClosePress,
}: ReservationSpotImageProps) => {
  // Without a spot both are undefined: no picture and no shade are drawn, the title stays empty,
  // and the close button is still there.
  const { thumbPhoto, title } = reservation.spot ?? {};
  const [isLoaded, setIsLoaded] = useState(false);
  // A tall card covers more of the picture, so the texts sit 120 above the lower edge, not 50, and
  // the shade starts at 10% of the height, not halfway.
  const isHigh = hasTallCard(guestVisitStatus(reservation));
  return (
    <View style={styles.block}>
      {thumbPhoto && (
        <TouchableOpacity
          accessibilityRole="button"
          aria-label="Photos"
          activeOpacity={0.8}
          onPress={onImagePress}
          style={StyleSheet.absoluteFill}
        >
          <LoadableImage
            url={getCroppedImage(thumbPhoto)}
            onLoad={() => setIsLoaded(true)}
            style={StyleSheet.absoluteFill}
          />
          {isLoaded && <LinearGradient colors={SHADE} style={[styles.shade, isHigh && styles.highShade]} />}
        </TouchableOpacity>
      )}
      <CloseRoundOutlineButton size={32} iconSize={20} onPress={onClosePress} style={styles.close} />
      <View style={[styles.texts, { bottom: isHigh ? 120 : 50 }]}>
        <BadgeVisitStatus reservation={reservation} />
        <SemiBoldP numberOfLines={2} color={isLoaded ? 'white' : 'black'}>
          {title}
        </SemiBoldP>
      </View>
    </View>
  );
};

const SHADE = ['transparent', 'rgba(0,0,0,0.55)', 'rgba(0,0,0,0.6)'] as const;

/**
 * The texts and the shade take no touches, so a tap on them reaches the picture's button behind
 * and opens the photos.
 */
const styles = StyleSheet.create({
  block: { height: 226, backgroundColor: '#DDFCDF' },
  close: { top: 16, left: 16, borderWidth: 0, backgroundColor: 'rgba(255,255,255,0.8)' },
  texts: { position: 'absolute', left: 16, right: 16, zIndex: 1, gap: 8, pointerEvents: 'none' },
  shade: { position: 'absolute', top: '50%', bottom: 0, left: 0, right: 0, pointerEvents: 'none' },
  highShade: { top: '10%' },
});

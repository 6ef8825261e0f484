/*
 * Sets the text, icon and colors of a SpotBadge for top spots and opens a modal with the
 * explanation.
 */
import { ModalsName } from '@/flows/named-modals/ModalsName';
import { useShowModal } from '@/flows/named-modals/useShowModal';
import { Icons } from '@/icons/Icons';
import { SpotBadge, type SpotBadgeProps } from '@/ui/badges/SpotBadge';

const EXPLANATION = {
  title: 'Top spot',
  text: 'Top spots represent the top tier of spots. They consistently provide amazing experiences to guests.',
};

/** Says on a press what makes a top spot. */
export const TopBadge = (props: SpotBadgeProps) => {
  const { showModal } = useShowModal();
  // The fixed props come after the spread and win over the caller's, while show and style pass
  // through.
  return (
    <SpotBadge
      {...props}
      text="Top spot"
      textColor="primaryGreen500"
      Icon={Icons.RewardIcon}
      iconColor="primaryGreen500"
      background="honeyDew"
      onPress={() => showModal({ name: ModalsName.TextButton, params: EXPLANATION })}
    />
  );
};

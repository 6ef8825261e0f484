/*
 * Describes the fence of a spot: first what guests reported, then what the host stated. The
 * enclosure type leads, since without it there is no section, and height, type and gaps are shown
 * for full fences only. The guests' part comes from the shared fencing rule, so it follows the
 * same limit as the rest of the page.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { Spot } from '@/data/operations/records';
import { EXTENDED_FENCE_HEIGHT, FENCING_TYPES } from '@/data/rules/spots/spotOptions';
import { Enclosure } from '@/data/schema/enumerations';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Divider } from '@/ui/layout/Divider';
import { IconTitleDescription } from '@/ui/rows/IconTitleDescription';
import { PageTitle } from '@/ui/text/PageTitle';
import { RegularP, SemiBoldP } from '@/ui/text/variants';
import { fenceVerdict } from '../fencing';
import { GuestsShare } from './GuestsShare';

interface FencingDetailsProps {
  title: string;
  description?: string | null;
  show: boolean;
  /** The icon. */
  children: ReactNode;
}

/**
 * Takes `show` as a prop so that the section can list its rows without a condition around each.
 * The three children go in as icon, title and text, in that order.
 */
const FencingDetails = ({ title, description, show, children }: FencingDetailsProps) =>
  show && (
    <IconTitleDescription>
      {children}
      <SemiBoldP>{title}</SemiBoldP>
      <RegularP>{description}</RegularP>
    </IconTitleDescription>
  );

const CONCERN = 'Take this into account if you’re concerned about your dog escaping.';

/**
 * One element for two rows, the partial fence and the gaps; React elements are immutable, so
 * sharing it is fine.
 */
const PARTIAL_FENCE = <Icons.PartiallyFenceIcon backgroundColor={Palette.white} />;

/**
 * Keyed by the enclosure type as it is stored on the spot. `Partial` makes a lookup possibly
 * undefined, so an unknown type has to be handled, and the section then leaves out that row.
 */
const ENCLOSURES: Partial<Record<string, { title: string; description: string; icon: ReactNode }>> = {
  FULLY_FENCED: {
    title: 'This spot is fully fenced',
    description: 'Info provided by host',
    icon: <Icons.FenceOutlineIcon />,
  },
  PARTIALLY_FENCED: { title: 'This spot is partially fenced', description: CONCERN, icon: PARTIAL_FENCE },
  UNFENCED: { title: 'This spot is unfenced', description: CONCERN, icon: <Icons.UnfencedFenceIcon /> },
};

const Verdict = ({ spot }: { spot: Spot }) => {
  // Above the limit, 95 reads as 95% who found it secure. At 80 the share is turned round: a
  // warning that 20% said it was not secure. Without enough data there is no verdict and nothing
  // is shown.
  const verdict = fenceVerdict(spot);
  if (!verdict) return null;
  return (
    <GuestsShare percentage={verdict.percentage} isWarning={!verdict.secure}>
      said fencing was
      {!verdict.secure && <SemiBoldP> not</SemiBoldP>} secure enough to contain their dogs.
    </GuestsShare>
  );
};

/** How the spot is fenced, by its host and by its guests. */
export const SpotDetailsFencingInformation = ({ spot }: { spot: Spot }) => {
  const { enclosureType, fencingDetail, fenceHeight, gaps } = spot;
  // Leaves the page's wrapper view empty, so there is no title without content.
  if (!enclosureType) return null;
  const enclosure = ENCLOSURES[enclosureType];
  // A missing or unknown height has no label to show, and the height row then stays hidden.
  const height = EXTENDED_FENCE_HEIGHT[fenceHeight ?? ''];
  // Height, type and gaps are details of a full fence, so the rows below need this as well as a
  // value of their own.
  const isFullyFenced = enclosureType === Enclosure.FullyFenced;
  // A text of codes or a list of them.
  const fencingTypes = String(spot.fencingType ?? '')
    .split(',')
    .map((code) => FENCING_TYPES[code] ?? code)
    .join(', ');

  // `gaps` is compared with null because false is an answer too: it reads "No gaps", while a
  // missing value hides the row. The host's note doesn't depend on the enclosure, so an unfenced
  // spot can have one as well.
  return (
    <View style={{ gap: 24 }}>
      <PageTitle>Fencing</PageTitle>
      <Verdict spot={spot} />
      {enclosure && (
        <FencingDetails title={enclosure.title} description={enclosure.description} show>
          {enclosure.icon}
        </FencingDetails>
      )}
      <FencingDetails title="Note from host" description={fencingDetail} show={!!fencingDetail}>
        <Icons.ChatBubbleOutlineIcon color={Palette.deepGray} />
      </FencingDetails>
      <FencingDetails
        title="Fencing height"
        description={height && `${height} (at lowest point)`}
        show={isFullyFenced && !!height}
      >
        <Icons.RulerIcon />
      </FencingDetails>
      <FencingDetails title="Fencing type" description={fencingTypes} show={isFullyFenced && !!fencingTypes}>
        <Icons.InfoCircleIcon />
      </FencingDetails>
      <FencingDetails
        title="Gaps or holes in fence"
        description={gaps ? 'Gaps' : 'No gaps'}
        show={isFullyFenced && gaps != null}
      >
        {PARTIAL_FENCE}
      </FencingDetails>
      <Divider />
    </View>
  );
};

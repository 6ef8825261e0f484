/*
 * Shows an icon, a title and a pencil that leads back to the step where that section is filled in.
 */
import type { ReactNode } from 'react';
import { useStepNavigate } from '@/flows/stepper/stepperContext';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { IconButton } from '@/ui/buttons/IconButton';
import { Row } from '@/ui/layout/Row';
import { MediumP } from '@/ui/text/variants';

interface IconTitleEditProps {
  /** The step that the pencil leads to. */
  id: string;
  /**
   * Also names the pencil for screen readers, as in "Edit: Your public review", so the pencils of
   * one page can be told apart.
   */
  title: string;
  icon: ReactNode;
}

/** Heads a section of the preview. */
export const IconTitleEdit = ({ id, title, icon }: IconTitleEditProps) => {
  // Works with the ids given to the steps in `ReviewScreen`, such as "comment", "photos" and
  // "note"; a renamed step has to be renamed here too.
  const navigate = useStepNavigate();
  return (
    <Row self="stretch" style={{ gap: 12 }}>
      {icon}
      <MediumP flex={1}>{title}</MediumP>
      <IconButton aria-label={`Edit: ${title}`} onPress={() => navigate(id)}>
        <Icons.EditIcon size={24} color={Palette.mediumGray} />
      </IconButton>
    </Row>
  );
};

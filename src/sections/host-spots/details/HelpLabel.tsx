import { ModalsName } from '@/flows/named-modals/ModalsName';
import { useShowModal } from '@/flows/named-modals/useShowModal';
import { FieldLabel } from '@/ui/fields/FieldLabel';
import { FieldLabelInfo } from '@/ui/fields/FieldLabelInfo';

/** A question of the form, with a button where there is more to say about it. */
export const HelpLabel = ({ title, help }: { title: string; help?: string }) => {
  const { showModal } = useShowModal();
  if (!help) return <FieldLabel>{title}</FieldLabel>;
  const explain = () =>
    showModal({ name: ModalsName.TextButton, params: { title: 'Spot details', text: help } });
  return <FieldLabelInfo onPress={explain}>{title}</FieldLabelInfo>;
};

import { FieldStatusText } from '@/ui/fields/FieldStatusText';

interface PromoCodeStatusProps {
  /** As typed. */
  promoCode: string;
  discountResult?: { amount?: number | null; error?: string | null } | null;
}

/** What became of a promo code, to stand under its field. */
export const PromoCodeStatus = ({ promoCode, discountResult }: PromoCodeStatusProps) => {
  if (!promoCode.trim()) return null;
  if (discountResult?.amount) {
    return <FieldStatusText status="success" text="Your code has been applied successfully" />;
  }
  if (discountResult?.error) {
    return <FieldStatusText status="error" text="This is an invalid code, please try again" />;
  }
  return null;
};

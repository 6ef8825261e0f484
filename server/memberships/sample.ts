import type { Marketplace } from '../marketplace';
import type { MembershipRecord } from './records';

/** The guest account has none, so that the offer and the free trial can be walked. */
export const sampleMemberships = ({ memberships, daysFromNow }: Marketplace) => {
  const membership = (
    record: Pick<MembershipRecord, 'id' | 'userId' | 'roamcardType'> & Partial<MembershipRecord>,
  ): MembershipRecord => ({
    active: true,
    status: 'ACTIVE',
    period: 'MONTHLY',
    hadTrial: true,
    endsAt: daysFromNow(17),
    cancellation: null,
    ...record,
  });

  memberships.push(
    membership({
      id: '1',
      userId: '11',
      roamcardType: 'bronze_new',
      period: 'YEARLY',
      endsAt: daysFromNow(190),
    }),
    membership({
      id: '2',
      userId: '12',
      roamcardType: 'silver_new',
      status: 'FREE_TRIAL',
      endsAt: daysFromNow(4),
    }),
    membership({
      id: '3',
      userId: '13',
      roamcardType: 'bronze_new',
      active: false,
      status: 'CANCELED',
      endsAt: daysFromNow(-40),
      cancellation: {
        reason: 'We moved to a farm.',
        reasonPredefined: 'LIVE_CHANGE',
        duringTrial: false,
        satisfaction: 'SATISFIED',
      },
    }),
    membership({ id: '4', userId: '14', roamcardType: 'essential', hadTrial: false }),
  );
};

import type { Marketplace } from '../marketplace';
import type { PersonRecord } from './records';

const person = (
  record: Pick<PersonRecord, 'id' | 'uuid' | 'email' | 'firstname' | 'lastname'> & Partial<PersonRecord>,
) => ({
  password: 'walkies',
  hostMode: false,
  favoriteSpotIds: [],
  blockedUserIds: [],
  ...record,
});

export const GUEST_ID = '1';
export const HOST_ID = '2';

export const samplePeople = ({ people }: Marketplace) => {
  people.push(
    person({
      id: GUEST_ID,
      uuid: '5b0f6c9e-6f0e-4a55-9d0f-0d1f5f2f7a01',
      email: 'guest@fennock.example',
      firstname: 'Gina',
      lastname: 'Park',
    }),
    person({
      id: HOST_ID,
      uuid: '5b0f6c9e-6f0e-4a55-9d0f-0d1f5f2f7a02',
      email: 'host@fennock.example',
      firstname: 'Henry',
      lastname: 'Stone',
      hostMode: true,
    }),
  );
};

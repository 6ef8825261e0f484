export interface DogRecord {
  id: string;
  ownerId: string;
  name: string;
}

export interface PersonRecord {
  id: string;
  uuid: string;
  email: string;
  password: string;
  firstname: string;
  lastname: string;
  hostMode: boolean;
  favoriteSpotIds: string[];
  blockedUserIds: string[];
}

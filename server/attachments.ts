/*
 * Lets people upload files and attach them to spots, dogs, reviews, messages or their own profile.
 * It takes two requests: signedUrl gives an address at which the file waits, and createPhoto or
 * assignUpload then takes it from there and adds it to the record. Both derive the waiting name
 * from the viewer, the parent and the file name, so these have to agree between the requests.
 */
import { ownSpot } from './bookings/access';
import { type Context, signedIn } from './context';
import { ownDog } from './dogs/playmates';
import { find, RefusedError } from './refusal';
import { signedUploadUrl, uploadedFileUrl } from './uploads';

interface Attachment {
  parentType: string;
  parentId: string;
  uploadType?: string | null;
  filename: string;
}

type SignRequest = Partial<Record<'fileName' | 'contentType' | 'parentId' | 'parentType', string | null>>;

/** Until it is attached a file waits under the name of what it is for, each person's apart from the others'. */
const waitingName = (context: Context, { parentType, parentId, fileName }: SignRequest) =>
  ['from', signedIn(context).id, parentType, parentId, fileName].filter(Boolean).join('-');

/** Gives the file a name of its own, so that the next one of the same name doesn't replace it. */
export const takeFile = (
  context: Context,
  { parentType, parentId, filename }: Pick<Attachment, 'parentType' | 'filename'> & { parentId?: string },
) => {
  const { marketplace } = context;
  const { files } = marketplace;
  // For person 2 and spot 101 this is from-2-SPOT-101-image.jpg, the same as at signing; parts
  // that are missing are left out.
  const waiting = waitingName(context, { parentType, parentId, fileName: filename });
  // The new id in front is what keeps two files called image.jpg apart.
  const name = `${marketplace.newId()}-${filename}`;
  const file = files.get(waiting);
  if (!file) throw new RefusedError('This file has not been uploaded.');
  // The waiting one stays, for the next try of somebody to whom no answer came.
  files.set(name, file);
  return uploadedFileUrl(marketplace, name);
};

/** Adds the file to its record, which has to be the viewer's. */
const attach = (context: Context, attachment: Attachment) => {
  const { marketplace } = context;
  const viewer = signedIn(context);
  const { parentType, parentId, uploadType } = attachment;
  const created = () => ({ id: marketplace.newId(), createdAt: marketplace.now().toISOString() });
  // A function, so that the file is taken after the checks on the record below; a refused request
  // stores nothing under a new name.
  const photo = () => ({ ...created(), image: takeFile(context, attachment) });
  // The push returns the new length, so the fourth item gets ordinal 3. The ordinal goes into the
  // answer's copy, while the stored item stays without it.
  const append = <Item>(list: Item[], item: Item) => ({ ...item, ordinal: list.push(item) - 1 });

  switch (parentType) {
    case 'SPOT':
    case 'ACCESS': {
      const spot = ownSpot(context, parentId);
      const list = parentType === 'SPOT' ? spot.photos : spot.accessPhotos;
      return append(list, { ...photo(), caption: null, providedById: viewer.id });
    }
    case 'DOG': {
      const dog = ownDog(context, parentId);
      // Anything but FILE, a missing type included, becomes a photo of the dog.
      if (uploadType !== 'FILE') return append(dog.photos, photo());
      return append(dog.files, { ...created(), uploadedFile: takeFile(context, attachment) });
    }
    case 'REVIEW': {
      const review = find(marketplace.reviews, parentId, 'Review');
      if (review.providedById !== viewer.id) throw new RefusedError('This isn’t your review.');
      return append(review.photos, photo());
    }
    case 'USER': {
      // There is no list to append to here: the new portrait takes the place of the previous
      // avatar.
      const portrait = photo();
      viewer.avatar = portrait.image;
      return portrait;
    }
    case 'MESSAGE': {
      const message = find(marketplace.messages, parentId, 'Message');
      if (message.fromId !== viewer.id) throw new RefusedError('This isn’t your message.');
      const picture = photo();
      // A message keeps just the picture's address, while the answer carries the id and time as
      // well.
      message.photoUrls.push(picture.image);
      return picture;
    }
    default:
      throw new RefusedError('Files can’t be attached to this.');
  }
};

export const attachmentResolvers = {
  Query: {
    signedUrl: (_: unknown, request: SignRequest, context: Context) =>
      signedUploadUrl(context.marketplace, waitingName(context, request), request.contentType ?? ''),
  },
  Mutation: {
    createPhoto: (
      _: unknown,
      request: { photableId: string; photableType: string; filename: string },
      context: Context,
    ) => {
      const { photableId, photableType, filename } = request;
      // The type arrives as "Spot" but was signed as SPOT; in capitals it fits both the cases of
      // attach and the waiting name.
      return attach(context, { parentType: photableType.toUpperCase(), parentId: photableId, filename });
    },
    assignUpload: (_: unknown, attachment: Attachment, context: Context) => {
      const attached = attach(context, attachment);
      // For a portrait the answer is the person, whose avatar has just changed, and not the photo.
      return attachment.parentType === 'USER' ? context.viewer : attached;
    },
  },
  AssignedUpload: {
    // Told apart by their fields: photos have an image, a dog's files an uploadedFile, and what
    // has neither is the person.
    __resolveType: (attached: object) =>
      'image' in attached ? 'Photo' : 'uploadedFile' in attached ? 'UploadedFile' : 'User',
  },
  Photo: {
    imageAws: ({ image }: { image: string }) => image,
  },
};

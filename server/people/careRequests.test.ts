/*
 * Checks that a care request is refused while its file is missing, and accepted with the file once
 * that is uploaded.
 */
import { attachmentResolvers } from '../attachments';
import { find } from '../refusal';
import { Marketplace } from '../marketplace';
import { createCareRequest } from './careRequests';

test('a request for help brings the files that were uploaded for it', () => {
  const marketplace = new Marketplace();
  const context = { marketplace, viewer: find(marketplace.people, '1') };
  const request = { category: 'OTHER_ISSUES', message: 'Help!', originUrl: 'screen', attachments: ['a.pdf'] };
  expect(() => createCareRequest(null, request, context)).toThrow('This file has not been uploaded.');

  // The name and parent type must match those that the request asks for, or the upload wouldn't be
  // found.
  const file = { fileName: 'a.pdf', contentType: 'application/pdf', parentType: 'CARE_REQUEST' };
  const { pathname } = new URL(attachmentResolvers.Query.signedUrl(null, file, context));
  // Stands in for the upload itself: files are kept under the last part of the signed address.
  marketplace.files.set(pathname.split('/').at(-1)!, {
    contentType: file.contentType,
    bytes: Buffer.from('a'),
  });
  const { attachments } = createCareRequest(null, request, context);
  expect(attachments.map((address) => marketplace.files.has(address.split('/').at(-1)!))).toEqual([true]);
  // One and not two, as the refused attempt stored nothing.
  expect(marketplace.careRequests).toHaveLength(1);
});

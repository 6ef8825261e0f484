import { os } from '@/platform/os';
import { imageServiceDomain } from '../client/environmentConfig';

/** The address of the same picture, `height` pixels high. Only our own image services resize. */
export function getCroppedImage(url: string, height?: number): string;
export function getCroppedImage(url?: string | null, height?: number): string | null | undefined;
export function getCroppedImage(url?: string | null, height = 450) {
  if (!url) return url;
  const parts = url.split('/');
  const host = url.includes(imageServiceDomain) ? 2 : parts.findIndex((part) => part.includes('cloudfront'));
  if (host < 0) return url;
  return [...parts.slice(0, host + 1), `fit-in/0x${height}`, ...parts.slice(host + 1)].join('/');
}

/** A picked photo as the upload takes it. */
export const preparedImageForDelivery = <Asset extends { uri: string; fileName?: string | null }>(
  asset: Asset,
) => ({
  ...asset,
  fileName: asset.fileName || asset.uri.slice(asset.uri.lastIndexOf('/') + 1),
  uri: os === 'ios' ? asset.uri.replace('file://', '') : asset.uri,
});

import type { KeepPicture } from '@/platform/kept-pictures/types';

export const keepPicture = jest.fn<ReturnType<KeepPicture>, Parameters<KeepPicture>>(
  async (name) => `file:///documents/${name}`,
);

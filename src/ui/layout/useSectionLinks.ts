import { type RefObject, useRef } from 'react';
import type { ScrollView, View } from 'react-native';

type Section = RefObject<View | null>;

/**
 * Scrolls to sections of the page. Where they stand is measured at the press: a browser reports the layout of a
 * section that changes its size, but not of one that only moves.
 */
export const useSectionLinks = () => {
  const scroll = useRef<ScrollView>(null);
  /** Marks where the scrolled content begins. */
  const start: Section = useRef(null);

  /** `covered` is the height of what lies over the top of the scroll view. */
  const scrollTo = (section: Section, covered = 0) =>
    start.current?.measureInWindow((_, top) =>
      section.current?.measureInWindow((__, y) => scroll.current?.scrollTo({ y: y - top - covered })),
    );

  return { scroll, start, scrollTo };
};

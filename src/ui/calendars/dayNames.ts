import { locales } from 'xdate';

/** The month calendar has its names of the days from this library. The week starts on Sunday. */
locales['']!.dayNamesShort = ['Su', 'Mo', 'Tu', 'We', 'Th', 'Fr', 'Sa'];

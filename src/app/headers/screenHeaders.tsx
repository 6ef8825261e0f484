/*
 * Builds the header options of many screens from short descriptions of their title and button.
 * `screenHeader` turns a description into a header component, which reads the title and the
 * button's condition from the route's parameters on each render. `shown` adds the default screen
 * options to that, while options made by `screenHeader` alone carry nothing but the header and
 * leave the rest to their stack.
 */
import type { StackHeaderProps, StackNavigationOptions } from '@react-navigation/stack';
import type { ReactNode } from 'react';
import { BackTitleHeader } from '@/flows/headers/BackTitleHeader';
import { HeaderButton } from '@/flows/headers/HeaderButton';
import { defaultScreenOptions } from '@/flows/headers/headerOptions';
import { headerParam, type HeaderParams } from '@/flows/headers/headerParams';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';

interface Look {
  title?: string;
  /** The parameter that holds the title, where the screen doesn't set one. */
  titleParam?: string;
  /**
   * `calls` names the route parameter behind the button, not a function: the screen in front
   * supplies what a press does.
   */
  button?: { calls: keyof HeaderParams; label: string; icon: ReactNode };
  /** The parameter without which the button is missing. */
  buttonNeeds?: string;
}

/** Back, a title, and a button that does what the screen says. Shows on stacks that show headers. */
const screenHeader = ({ title, titleParam, button, buttonNeeds }: Look) => {
  // Created once per description, not per render. A component made inside `header` would be a new
  // type each time, and React would remount it.
  const ScreenHeader = (props: StackHeaderProps) => {
    // A fixed title wins over the parameter. With `titleParam: 'name'`, a route whose name is
    // "Pool" shows "Pool"; a value that isn't a string is dropped below.
    const shownTitle = title ?? (titleParam && headerParam(props.route, titleParam));
    // Without `buttonNeeds` the button shows at once; otherwise the parameter must be truthy, so 0
    // or an empty string hides it too.
    const hasButton = !buttonNeeds || Boolean(headerParam(props.route, buttonNeeds));
    return (
      <BackTitleHeader
        {...props}
        title={typeof shownTitle === 'string' ? shownTitle : undefined}
        headerRight={() =>
          button &&
          hasButton && (
            <HeaderButton route={props.route} calls={button.calls} label={button.label}>
              {button.icon}
            </HeaderButton>
          )
        }
      />
    );
  };
  return { header: (props) => <ScreenHeader {...props} /> } satisfies StackNavigationOptions;
};

/**
 * The look is spread last, so its header replaces one from the defaults.
 */
const shown = (look: Look): StackNavigationOptions => ({ ...defaultScreenOptions, ...screenHeader(look) });

const grey = { size: 24, color: Palette.deepGray };
/**
 * Without the constant assertion `calls` would widen to string and no longer fit `keyof
 * HeaderParams`.
 */
const ADD = { calls: 'onAddPress', label: 'Add', icon: <Icons.AddIcon /> } as const;
const SETTINGS = {
  calls: 'onIconPress',
  label: 'Settings',
  icon: <Icons.SettingsGearIcon {...grey} />,
} as const;

export const guestProfileOptions = shown({
  button: { calls: 'onInfoPress', label: 'Information', icon: <Icons.InfoCircleIcon {...grey} /> },
});
export const myDogsOptions = shown({ button: ADD });
export const myPaymentHeaderOptions = shown({ button: ADD });
export const editDogOptions = shown({});
export const presentScreenOptions = shown({});
export const mentorsHeader = shown({ title: 'Host mentor', button: SETTINGS, buttonNeeds: 'host' });

export const messagesHeader = screenHeader({ title: 'Messages', button: SETTINGS });
export const hostCalendarOptions = screenHeader({
  title: 'Spot calendar',
  button: { calls: 'onCalendarPress', label: 'Add', icon: <Icons.AddCalendarIcon /> },
});
export const editAmenityOptions = screenHeader({
  titleParam: 'name',
  button: { calls: 'onAddPress', label: 'Add', icon: <Icons.AddCircleIcon {...grey} /> },
});
export const editPhotosOptions = screenHeader({
  title: 'Spot photos',
  button: { calls: 'onEditPress', label: 'Edit', icon: <Icons.EditIcon {...grey} /> },
});

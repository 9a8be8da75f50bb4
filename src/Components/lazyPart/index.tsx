import type { ComponentProps, ComponentType, ElementType } from 'react';

import { createLazy, type PlaceProps } from './createLazy';
import { DialogPlace, PartPlace, ScreenPlace, type DialogProps } from './places';

type Load<Part> = () => Promise<{ default: Part }>;

/** For what stands on a screen: a failure shows in its place, with a way to try again. */
export const lazyPart = <Part extends ElementType>(load: Load<Part>) => createLazy(load, PartPlace);

/** The same for a screen, which can be left all the same. */
// oxlint-disable-next-line typescript/no-explicit-any -- each screen knows its own parameters
export const lazyScreen = (load: Load<ComponentType<any>>) => createLazy(load, ScreenPlace);

/** The same for a dialog. `read` is for dialogs whose properties have other names than usual. */
export const lazyDialog = <Part extends ElementType>(
  load: Load<Part>,
  read: (props: ComponentProps<Part>) => DialogProps = (props) => props as DialogProps,
) =>
  createLazy(load, ({ given, ...rest }: PlaceProps<ComponentProps<Part>>) => (
    <DialogPlace {...rest} given={read(given)} />
  ));

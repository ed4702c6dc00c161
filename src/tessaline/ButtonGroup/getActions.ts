import { Children, isValidElement, type ReactElement, type ReactNode } from "react";
import type { ButtonGroupAction } from "./types";

/** These only carry an action's options; the group draws it. */
export const PrimaryAction = (_action: ButtonGroupAction) => null;
export const SecondaryAction = (_action: ButtonGroupAction) => null;

type Action = ReactElement<ButtonGroupAction>;

const maxButtons = 2;

/** Also a marker of the same name from elsewhere counts. */
const isMarker = (marker: typeof PrimaryAction) => (child: ReactNode) =>
	isValidElement(child) &&
	typeof child.type === "function" &&
	(child.type === marker || child.type.name === marker.name);

/** What becomes a button, and what goes into the sheet behind "more". */
export function getActions(children: ReactNode) {
	const all = Children.toArray(children);
	const primary = all.filter(isMarker(PrimaryAction)) as Action[];
	const secondary = all.filter(isMarker(SecondaryAction)) as Action[];
	const primaryActions = primary.slice(0, maxButtons);
	const secondaryActions = [...primary.slice(maxButtons), ...secondary];
	if (primaryActions.length === 0) primaryActions.push(...secondaryActions.splice(0, 1));
	return { primaryActions, secondaryActions };
}

import { Children, isValidElement, type ReactElement, type ReactNode } from "react";
import type { ButtonGroupAction } from "./types";

/** These render nothing; the group reads their props. */
export const PrimaryAction = (_action: ButtonGroupAction) => null;
PrimaryAction.displayName = "PrimaryAction";
export const SecondaryAction = (_action: ButtonGroupAction) => null;
SecondaryAction.displayName = "SecondaryAction";

type ActionElement = ReactElement<ButtonGroupAction>;
type Marker = typeof PrimaryAction;

const MAX_BUTTONS = 2;

/** Compares the component or its name, so that a screen can wrap a marker in a component of its own. */
const isMarkedBy =
	(marker: Marker) =>
	(child: ReactNode): child is ActionElement => {
		if (!isValidElement(child) || typeof child.type !== "function") return false;
		const { displayName, name } = child.type as { displayName?: string; name: string };
		return child.type === marker || (displayName ?? name) === marker.displayName;
	};

/** Divides the actions into buttons and entries of the "more" menu. */
export function getActions(children: ReactNode) {
	const elements = Children.toArray(children);
	const primaryElements = elements.filter(isMarkedBy(PrimaryAction));
	const menuElements = [
		...primaryElements.slice(MAX_BUTTONS),
		...elements.filter(isMarkedBy(SecondaryAction)),
	];
	// Without a primary action, the first one of the menu becomes a button.
	if (primaryElements.length === 0)
		return { primaryActions: menuElements.slice(0, 1), secondaryActions: menuElements.slice(1) };
	return { primaryActions: primaryElements.slice(0, MAX_BUTTONS), secondaryActions: menuElements };
}

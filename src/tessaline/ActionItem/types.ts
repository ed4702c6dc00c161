import type { ReactNode } from "react";
import type { IconName } from "../Icon";
import type { ColorName } from "../theme";

export interface ActionItemContainerProps {
	/** Makes the row a button. */
	onPress?: () => void;
	title?: string;
	/** Something in it can be pressed by itself: to screen readers and keys the title alone is the button. */
	holdsLinks?: boolean;
	children?: ReactNode;
	testID?: string;
	/** What monitoring calls the row, in place of its words. */
	"observability-label"?: string;
}

export interface ActionItemProps extends ActionItemContainerProps {
	icon?: IconName;
	iconColor?: ColorName;
	/** "edit" draws an arrow, "editpencil" the pencil. Shown only with `onPress`. */
	actionIcon?: IconName | "editpencil";
	actionIconColour?: ColorName;
	actionIconAlignment?: "flex-start" | "center" | "flex-end";
}

export interface ActionItemGroupProps {
	children?: ReactNode;
}

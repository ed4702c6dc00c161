import type { ReactNode } from "react";
import type { IconName } from "../Icon";
import type { ColorName } from "../theme";

export interface ActionItemContainerProps {
	/** Makes the row a button. */
	onPress?: () => void;
	title?: string;
	/** The content has links or buttons of its own: for screen readers and keyboards, only the title is the button. */
	containsLinks?: boolean;
	children?: ReactNode;
	testID?: string;
	/** The row's name in monitoring, instead of its text. */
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

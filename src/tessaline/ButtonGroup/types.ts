import type { ReactElement, ReactNode } from "react";
import type { ButtonType, ButtonVariation } from "../Button";
import type { IconName } from "../Icon";
import type { ColorName } from "../theme";

export interface ButtonGroupAction {
	label?: string;
	onPress?: () => void;
	buttonType?: ButtonType;
	buttonVariation?: ButtonVariation;
	icon?: IconName;
	iconColor?: ColorName;
	destructive?: boolean;
	loading?: boolean;
	/** This one needs no network, whatever the group does. */
	allowTapWhenOffline?: boolean;
	/** Drawn in place of the button. */
	customButton?: ReactElement;
}

export interface ButtonGroupProps {
	children?: ReactNode;
	allowTapWhenOffline?: boolean;
	bottomSheetHeading?: string;
	showCancelInBottomSheet?: boolean;
	onOpenBottomSheet?: () => void;
	onCloseBottomSheet?: () => void;
}

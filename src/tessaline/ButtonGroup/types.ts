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
	/** This action works offline, whatever the group's setting is. */
	allowTapWhenOffline?: boolean;
	/** Rendered instead of the button. */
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

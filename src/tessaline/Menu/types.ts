import type { ReactElement } from "react";
import type { IconName } from "../Icon";
import type { TextAlign } from "../Typography";
import type { ColorName } from "../theme";

export interface MenuOptionProps {
	label: string;
	icon?: IconName;
	iconColor?: ColorName;
	textAlign?: TextAlign;
	destructive?: boolean;
	textTransform?: "capitalize" | "none";
	onPress: () => void;
}

export interface MenuProps {
	menuOptions: MenuOptionProps[];
	customActivator?: ReactElement<{ onPress?: () => void; onLongPress?: () => void }>;
}

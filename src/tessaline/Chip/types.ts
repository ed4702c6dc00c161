import type { AccessibilityRole } from "react-native";
import type { IconName } from "../Icon";
import type { ColorName } from "../theme";

export interface ChipProps {
	label: string;
	icon?: IconName;
	/** Without it the chip is disabled. */
	onPress?: () => void;
	isActive?: boolean;
	/** The background of the active chip. */
	accent?: ColorName;
	inactiveBackgroundColor?: "background" | "surface";
	isDismissible?: boolean;
	accessibilityLabel?: string;
	accessibilityRole?: AccessibilityRole;
	/** The chip's name in monitoring, instead of its label. */
	"observability-label"?: string;
}

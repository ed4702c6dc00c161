import type { ReactNode } from "react";
import type { IconName } from "../Icon";
import type { ColorName } from "../theme";

export interface IconButtonProps {
	name: IconName;
	color?: ColorName;
	/** A raw colour, which takes precedence over `color`. */
	customColor?: string;
	/** Shown on the icon's corner, e.g. a count. */
	badge?: ReactNode;
	onPress?: () => void;
	disabled?: boolean;
	accessibilityLabel: string;
	/** The badge's content, for screen readers. */
	accessibilityValue?: { text: string };
	testID?: string;
}

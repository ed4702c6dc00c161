import type { ReactNode } from "react";
import type { IconName } from "../Icon";
import type { ColorName } from "../theme";

export interface IconButtonProps {
	name: IconName;
	color?: ColorName;
	/** A raw colour; it wins over `color`. */
	customColor?: string;
	/** Over the icon's corner, such as a count. */
	badge?: ReactNode;
	onPress?: () => void;
	disabled?: boolean;
	accessibilityLabel: string;
	/** What the badge shows. */
	accessibilityValue?: { text: string };
	testID?: string;
}

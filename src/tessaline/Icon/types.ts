import type { ColorName } from "../theme";
import type { iconPaths } from "./iconPaths";

export type IconName = keyof typeof iconPaths;
export type IconSize = "small" | "base" | "large";

export interface IconProps {
	/** Unknown names, e.g. newer ones of the service, are shown as "alert". */
	name: IconName;
	size?: IconSize;
	color?: ColorName;
	/** A raw colour, which takes precedence over `color`. */
	customColor?: string;
	testID?: string;
}

import type { ColorName } from "../theme";
import type { drawings } from "./drawings";

export type IconName = keyof typeof drawings;
export type IconSize = "small" | "base" | "large";

export interface IconProps {
	/** A name that the kit lacks, such as a newer one of the service, is drawn as "alert". */
	name: IconName;
	size?: IconSize;
	color?: ColorName;
	/** A raw colour; it wins over `color`. */
	customColor?: string;
	testID?: string;
}

import type { ActivityIndicatorProps as PlatformProps } from "react-native";
import type { ColorName } from "../theme";

export interface ActivityIndicatorProps extends Omit<PlatformProps, "color"> {
	/** A colour name, or a raw colour. Grey-blue when not given. */
	color?: ColorName | `#${string}` | `rgb${string}`;
}

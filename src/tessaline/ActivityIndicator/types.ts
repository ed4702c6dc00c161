import type { ActivityIndicatorProps as PlatformProps } from "react-native";
import type { ColorName } from "../theme";

export interface ActivityIndicatorProps extends Omit<PlatformProps, "color"> {
	/** A colour name or a raw colour. Defaults to grey-blue. */
	color?: ColorName | `#${string}` | `rgb${string}`;
}

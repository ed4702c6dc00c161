import { IconDrawing } from "../platform/IconDrawing";
import { getColor, useTessalineTheme } from "../theme";
import { iconPaths } from "./iconPaths";
import type { IconProps, IconSize } from "./types";

const iconSizes: Record<IconSize, number> = { small: 18, base: 24, large: 40 };
const strokeWidths: Record<IconSize, number> = { small: 2, base: 2, large: 2.5 };

/** Hidden from screen readers, which read the text beside it or the button's label. */
export function Icon({ name, size = "base", color, customColor, testID }: IconProps) {
	const { tokens } = useTessalineTheme();
	return (
		<IconDrawing
			path={iconPaths[name] ?? iconPaths.alert}
			size={iconSizes[size]}
			strokeWidth={(strokeWidths[size] * 24) / iconSizes[size]}
			color={customColor ?? getColor(tokens, color)}
			isFilled={name === "starFill"}
			testID={testID ?? name}
		/>
	);
}

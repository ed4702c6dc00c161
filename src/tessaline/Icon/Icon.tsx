import { Drawing } from "../platform/Drawing";
import { getColor, useTessalineTheme } from "../theme";
import { drawings } from "./drawings";
import type { IconProps, IconSize } from "./types";

const sides: Record<IconSize, number> = { small: 18, base: 24, large: 40 };
const strokes: Record<IconSize, number> = { small: 2, base: 2, large: 2.5 };

/** Hidden from screen readers, which read the text beside it or the button's label. */
export function Icon({ name, size = "base", color, customColor, testID }: IconProps) {
	const { tokens } = useTessalineTheme();
	return (
		<Drawing
			path={drawings[name] ?? drawings.alert}
			side={sides[size]}
			stroke={(strokes[size] * 24) / sides[size]}
			color={customColor ?? getColor(tokens, color)}
			filled={name === "starFill"}
			testID={testID ?? name}
		/>
	);
}

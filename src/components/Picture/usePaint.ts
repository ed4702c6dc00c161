import { type ColorName, getColor, useTessalineTheme } from "@/tessaline";
import type { Shape } from "./Picture.types";

type Colour = Shape["fill"];

/** The colours and lines of a shape in the current theme. */
export function usePaint() {
	const { tokens } = useTessalineTheme();
	const toRaw = (colour: Colour) => {
		if (!colour) return "none";
		return colour.startsWith("#") ? colour : getColor(tokens, colour as ColorName);
	};
	return ({ fill, line }: Shape) => ({
		fill: toRaw(fill),
		stroke: toRaw(line?.color),
		strokeWidth: line?.width,
		strokeLinecap: line?.butt ? ("butt" as const) : ("round" as const),
		strokeLinejoin: "round" as const,
	});
}

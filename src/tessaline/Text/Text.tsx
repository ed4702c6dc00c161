import { Typography } from "../Typography";
import { tokens } from "../theme";
import type { TextLevel, TextProps } from "./types";

/** The largest font size of each level when the phone's text size is increased. */
export const TEXT_MAX_SCALED_FONT_SIZES: Record<TextLevel, number> = {
	text: 50,
	textSupporting: tokens["typography--fontSize-base"],
};

const typographyByLevel = {
	text: { size: "default", lineHeight: "base", fontWeight: "regular" },
	textSupporting: { size: "small", lineHeight: "tight", fontWeight: "medium" },
} as const;

export const Text = ({
	level = "text",
	variation = "base",
	emphasis,
	italic = false,
	maxFontScaleSize,
	...textProps
}: TextProps) => (
	<Typography
		{...textProps}
		{...typographyByLevel[level]}
		{...(emphasis === "strong" && { fontWeight: "semiBold" })}
		color={variation}
		fontStyle={italic ? "italic" : "regular"}
		maxFontScaleSize={maxFontScaleSize || TEXT_MAX_SCALED_FONT_SIZES[level]}
	/>
);

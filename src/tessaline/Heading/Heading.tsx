import { Typography, type TypographyProps } from "../Typography";
import { tokens } from "../theme";
import type { HeadingLevel, HeadingProps } from "./types";

const baseFontSize = tokens["typography--fontSize-base"];

/** The largest font size of each level when the phone's text size is increased. */
export const HEADING_MAX_SCALED_FONT_SIZE: Record<HeadingLevel, number> = {
	subHeading: baseFontSize * 1.375,
	heading: baseFontSize * 1.5,
	subtitle: baseFontSize * 1.5,
	title: baseFontSize * 2.125,
};

const typographyByLevel: Record<HeadingLevel, TypographyProps> = {
	title: { fontFamily: "display", fontWeight: "extraBold", size: "jumbo", lineHeight: "jumbo" },
	subtitle: { fontWeight: "bold", size: "largest", lineHeight: "largest" },
	heading: { fontWeight: "bold", size: "larger", lineHeight: "large" },
	subHeading: { fontWeight: "semiBold", size: "default", lineHeight: "base" },
};

export const Heading = ({ level, variation = "heading", ...textProps }: HeadingProps) => (
	<Typography
		{...textProps}
		{...typographyByLevel[level ?? "heading"]}
		color={variation}
		accessibilityRole="header"
		maxFontScaleSize={level && HEADING_MAX_SCALED_FONT_SIZE[level]}
	/>
);

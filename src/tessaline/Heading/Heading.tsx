import { Typography, type TypographyProps } from "../Typography";
import { tokens } from "../theme";
import type { HeadingLevel, HeadingProps } from "./types";

const base = tokens["typography--fontSize-base"];

/** The largest font size of each level when the phone's text size is increased. */
export const HEADING_MAX_SCALED_FONT_SIZE: Record<HeadingLevel, number> = {
	subHeading: base * 1.375,
	heading: base * 1.5,
	subtitle: base * 1.5,
	title: base * 2.125,
};

const levels: Record<HeadingLevel, TypographyProps> = {
	title: { fontFamily: "display", fontWeight: "extraBold", size: "jumbo", lineHeight: "jumbo" },
	subtitle: { fontWeight: "bold", size: "largest", lineHeight: "largest" },
	heading: { fontWeight: "bold", size: "larger", lineHeight: "large" },
	subHeading: { fontWeight: "semiBold", size: "default", lineHeight: "base" },
};

export const Heading = ({ level, variation = "heading", ...rest }: HeadingProps) => (
	<Typography
		{...rest}
		{...levels[level ?? "heading"]}
		color={variation}
		accessibilityRole="header"
		maxFontScaleSize={level && HEADING_MAX_SCALED_FONT_SIZE[level]}
	/>
);

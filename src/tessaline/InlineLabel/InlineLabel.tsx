import { View } from "react-native";
import { type TextSize, Typography } from "../Typography";
import { buildThemedStyles, type ColorName, type TokenName, useTessalineTheme } from "../theme";
import type { InlineLabelColor, InlineLabelProps } from "./types";

type Look = [ground: Extract<TokenName, `color-${string}`>, text: ColorName];

const looks: Record<InlineLabelColor, Look> = {
	greyBlue: ["color-greyBlue--lightest", "greyBlueDark"],
	red: ["color-red--lightest", "redDark"],
	orange: ["color-orange--lightest", "orangeDark"],
	green: ["color-green--lightest", "greenDark"],
	blue: ["color-blue--lightest", "blueDark"],
	navy: ["color-navy--lightest", "navy"],
	yellow: ["color-yellow--lightest", "yellowDark"],
	lime: ["color-lime--lightest", "limeDark"],
	purple: ["color-purple--lightest", "purpleDark"],
	pink: ["color-pink--lightest", "pinkDark"],
	teal: ["color-teal--lightest", "tealDark"],
	yellowGreen: ["color-yellowGreen--lightest", "yellowGreenDark"],
	blueDark: ["color-blue--light", "white"],
	lightBlue: ["color-lightBlue--lightest", "lightBlueDark"],
	indigo: ["color-indigo--lightest", "indigoDark"],
};

const textSizes: Record<NonNullable<InlineLabelProps["size"]>, TextSize> = {
	smaller: "smaller",
	small: "smaller",
	default: "small",
	large: "default",
	larger: "large",
};

const useStyles = buildThemedStyles((tokens) => {
	const pad = (paddingVertical: number, paddingHorizontal: number) => ({
		paddingVertical,
		paddingHorizontal,
	});
	return {
		/** Keeps the label only as wide as its text, in any container. */
		line: { flexDirection: "row" },
		start: { justifyContent: "flex-start" },
		center: { justifyContent: "center" },
		end: { justifyContent: "flex-end" },
		label: { flexShrink: 1, borderRadius: tokens["radius-large"] },
		smaller: pad(tokens["space-smallest"], tokens["space-smaller"]),
		small: pad(tokens["space-smaller"], tokens["space-small"]),
		default: pad(tokens["space-smaller"], tokens["space-small"]),
		large: pad(tokens["space-smaller"], tokens["space-base"] - tokens["space-smallest"]),
		larger: pad(tokens["space-small"], tokens["space-base"]),
	};
});

/** A tag: a short text in a darker shade of its background. */
export function InlineLabel({
	children,
	color = "greyBlue",
	size = "default",
	transform = "uppercase",
	alignment = "start",
}: InlineLabelProps) {
	const { tokens } = useTessalineTheme();
	const styles = useStyles();
	const [ground, text] = (looks[color] as Look | undefined) ?? [];
	return (
		<View style={[styles.line, styles[alignment]]}>
			<View style={[styles.label, styles[size], ground && { backgroundColor: tokens[ground] }]}>
				<Typography color={text} size={textSizes[size]} transform={transform} align={alignment}>
					{children}
				</Typography>
			</View>
		</View>
	);
}

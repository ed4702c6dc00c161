import { View } from "react-native";
import { type TextSize, Typography } from "../Typography";
import { buildThemedStyles, type ColorName, type TokenName, useTessalineTheme } from "../theme";
import type { InlineLabelColor, InlineLabelProps } from "./types";

interface LabelColors {
	background: Extract<TokenName, `color-${string}`>;
	text: ColorName;
}

const labelColors: Record<InlineLabelColor, LabelColors> = {
	greyBlue: { background: "color-greyBlue--lightest", text: "greyBlueDark" },
	red: { background: "color-red--lightest", text: "redDark" },
	orange: { background: "color-orange--lightest", text: "orangeDark" },
	green: { background: "color-green--lightest", text: "greenDark" },
	blue: { background: "color-blue--lightest", text: "blueDark" },
	navy: { background: "color-navy--lightest", text: "navy" },
	yellow: { background: "color-yellow--lightest", text: "yellowDark" },
	lime: { background: "color-lime--lightest", text: "limeDark" },
	purple: { background: "color-purple--lightest", text: "purpleDark" },
	pink: { background: "color-pink--lightest", text: "pinkDark" },
	teal: { background: "color-teal--lightest", text: "tealDark" },
	yellowGreen: { background: "color-yellowGreen--lightest", text: "yellowGreenDark" },
	blueDark: { background: "color-blue--light", text: "white" },
	lightBlue: { background: "color-lightBlue--lightest", text: "lightBlueDark" },
	indigo: { background: "color-indigo--lightest", text: "indigoDark" },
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
		row: { flexDirection: "row" },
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
	// The service may send names that are newer than the app.
	const colors = labelColors[color] as LabelColors | undefined;
	return (
		<View style={[styles.row, styles[alignment]]}>
			<View
				style={[
					styles.label,
					styles[size],
					colors && { backgroundColor: tokens[colors.background] },
				]}
			>
				<Typography
					color={colors?.text}
					size={textSizes[size]}
					transform={transform}
					align={alignment}
				>
					{children}
				</Typography>
			</View>
		</View>
	);
}

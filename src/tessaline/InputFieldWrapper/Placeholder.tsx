import { Text as NativeText } from "react-native";
import { Text } from "../Text";
import { MAX_TEXT_SCALE, scaleText, useTessalineTheme } from "../theme";
import { fonts } from "../theme/fonts";
import type { InputFieldWrapperProps, PlaceholderMode } from "./types";

interface PlaceholderProps {
	text?: string;
	mode: PlaceholderMode;
	variation: "error" | "disabled" | "subdued";
	styleOverride?: NonNullable<InputFieldWrapperProps["styleOverride"]>["placeholderText"];
}

/** A field's label, in the middle of the empty field or small above its value. */
export function Placeholder({ text, mode, variation, styleOverride }: PlaceholderProps) {
	const { tokens } = useTessalineTheme();
	if (!text) return null;
	if (!styleOverride) {
		return (
			<Text
				hideFromScreenReader
				maxLines="single"
				variation={variation}
				level={mode === "mini" ? "textSupporting" : "text"}
			>
				{text}
			</Text>
		);
	}
	const colors = {
		error: tokens["color-critical"],
		disabled: tokens["color-disabled"],
		subdued: tokens["color-text--secondary"],
	};
	return (
		<NativeText
			aria-hidden
			importantForAccessibility="no-hide-descendants"
			accessibilityElementsHidden
			numberOfLines={1}
			maxFontSizeMultiplier={MAX_TEXT_SCALE}
			style={[
				{ color: colors[variation] },
				fonts.baseRegularRegular,
				scaleText({
					fontSize: tokens[`typography--fontSize-${mode === "mini" ? "small" : "base"}`],
				}),
				styleOverride,
			]}
		>
			{text}
		</NativeText>
	);
}

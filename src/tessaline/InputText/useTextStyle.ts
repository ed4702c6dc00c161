import { Platform, type TextInputProps } from "react-native";
import { type PlaceholderMode, useCommonInputStyles } from "../InputFieldWrapper";
import { scaleLength } from "../platform/scaleLength";
import { buildThemedStyles, scaleText } from "../theme";

/** The frame shows the focus instead of an outline. */
const browserStyle = { outlineStyle: "none" } as unknown as TextInputProps["style"];

const useStyles = buildThemedStyles((tokens) => {
	const defaultLineHeight = tokens["typography--lineHeight-base"];
	return {
		underLabel: {
			paddingRight: tokens["space-small"],
			paddingTop: scaleLength(
				tokens["typography--fontSize-small"] + tokens["space-smaller"] + tokens["space-smallest"],
			),
		},
		multiline: {
			paddingTop: 0,
			paddingRight: tokens["space-base"] - tokens["space-smallest"],
			...scaleText({ lineHeight: defaultLineHeight }),
		},
		multilineOnIOS: {
			paddingTop: scaleLength(tokens["typography--fontSize-base"] + tokens["space-smallest"]),
		},
		multilineUnderLabel: {
			paddingTop: scaleLength(tokens["space-large"] + tokens["space-smallest"]),
			paddingBottom: tokens["space-small"] - tokens["space-smallest"],
		},
		multilineWithoutLabel: {
			paddingTop: tokens["space-base"] + tokens["space-smallest"],
			paddingBottom: tokens["space-base"] + tokens["space-smallest"],
		},
	};
});

interface TextStyleOptions {
	multiline: boolean;
	disabled: boolean | undefined;
	placeholderMode: PlaceholderMode;
	hasPrefixIcon: boolean;
}

/** The style of the typed text, which makes room for the label above it. */
export function useTextStyle({
	multiline,
	disabled,
	placeholderMode,
	hasPrefixIcon,
}: TextStyleOptions): TextInputProps["style"] {
	const commonStyles = useCommonInputStyles();
	const styles = useStyles();
	return [
		commonStyles.input,
		hasPrefixIcon ? commonStyles.inputReachOverIcon : commonStyles.inputReach,
		styles.underLabel,
		// Without a label above it, the value is vertically centred.
		placeholderMode !== "mini" && commonStyles.inputEmpty,
		disabled && commonStyles.inputDisabled,
		multiline && styles.multiline,
		multiline && Platform.OS === "ios" && styles.multilineOnIOS,
		multiline && placeholderMode === "mini" && styles.multilineUnderLabel,
		multiline && placeholderMode === "hidden" && styles.multilineWithoutLabel,
		Platform.OS === "web" && browserStyle,
	];
}

import { type TextStyle, View } from "react-native";
import { ActivityIndicator } from "../ActivityIndicator";
import { keepFocusProps } from "../platform/keepFocusProps";
import { SuffixIcon, SuffixLabel } from "./Affixes";
import { ClearAction } from "./ClearAction";
import { useStyles } from "./styles";
import type { InputFieldWrapperProps } from "./types";

export const INPUT_FIELD_WRAPPER_SPINNER_TEST_ID = "TSL-InputFieldWrapper-Spinner";

interface EndContentProps
	extends Pick<
		InputFieldWrapperProps,
		"suffix" | "hasValue" | "disabled" | "showClearAction" | "onClear"
	> {
	suffixLabelStyle: TextStyle | undefined;
	miniLabelActive: boolean;
	showSpinner: boolean;
	isClearTabStop: boolean;
}

/** What follows the input in its frame: the clear button, the suffix and the spinner. */
export function EndContent({
	suffix,
	suffixLabelStyle,
	hasValue,
	disabled,
	miniLabelActive,
	showSpinner,
	showClearAction,
	onClear,
	isClearTabStop,
}: EndContentProps) {
	const styles = useStyles();
	const isEmpty = !showClearAction && !suffix?.label && !suffix?.icon && !showSpinner;
	if (isEmpty) return null;
	return (
		<View style={styles.endContent} {...keepFocusProps}>
			{showClearAction && (
				<ClearAction
					onPress={onClear}
					isTabStop={isClearTabStop}
					hasMarginRight={Boolean(suffix?.icon || suffix?.label)}
				/>
			)}
			{suffix?.label && hasValue ? (
				<SuffixLabel
					label={suffix.label}
					hasLeftMargin={!showClearAction}
					styleOverride={suffixLabelStyle}
					disabled={disabled}
					miniLabelActive={miniLabelActive}
				/>
			) : null}
			{showSpinner && (
				<View style={styles.spinner}>
					<ActivityIndicator testID={INPUT_FIELD_WRAPPER_SPINNER_TEST_ID} />
				</View>
			)}
			{suffix?.icon && (
				<SuffixIcon
					icon={suffix.icon}
					disabled={disabled}
					hasLeftMargin={!showClearAction || Boolean(suffix.label)}
					onPress={suffix.onPress}
					accessibilityLabel={suffix.accessibilityLabel}
				/>
			)}
		</View>
	);
}

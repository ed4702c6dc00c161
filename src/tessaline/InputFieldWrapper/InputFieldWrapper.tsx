import { Text as NativeText, PixelRatio, Platform, View } from "react-native";
import { ActivityIndicator } from "../ActivityIndicator";
import { ErrorMessageWrapper } from "../ErrorMessageWrapper";
import { Glimmer } from "../Glimmer";
import { keepFocus } from "../platform/keepFocus";
import { useOpenUntilPressEnds } from "../platform/useOpenUntilPressEnds";
import { Text } from "../Text";
import { MAX_TEXT_SCALE, scaleText, useTessalineTheme } from "../theme";
import { fonts } from "../theme/fonts";
import { PrefixIcon, PrefixLabel, SuffixIcon, SuffixLabel } from "./Affixes";
import { ClearAction } from "./ClearAction";
import { useCommonInputStyles } from "./commonInputStyles";
import { useStyles } from "./styles";
import type { InputFieldWrapperProps, PlaceholderMode } from "./types";

export const INPUT_FIELD_WRAPPER_GLIMMERS_TEST_ID = "TSL-InputFieldWrapper-Glimmers";
export const INPUT_FIELD_WRAPPER_SPINNER_TEST_ID = "TSL-InputFieldWrapper-Spinner";

const isIncomplete = (labelAffixProps: { icon?: string; label?: string } | undefined) =>
	labelAffixProps !== undefined &&
	labelAffixProps.icon === undefined &&
	labelAffixProps.label === undefined;

/** The frame of every input, with its label, prefix, suffix, clear button, help and error. */
export function InputFieldWrapper({
	children,
	placeholder,
	hasMiniLabel,
	placeholderMode = hasMiniLabel ? "mini" : "normal",
	hasValue = false,
	focused = false,
	disabled,
	invalid,
	error,
	assistiveText,
	prefix,
	suffix,
	showClearAction = false,
	onClear,
	loading = false,
	loadingType = "spinner",
	toolbar,
	toolbarVisibility = "while-editing",
	multiline = false,
	styleOverride,
}: InputFieldWrapperProps) {
	if (isIncomplete(prefix) || isIncomplete(suffix)) {
		throw new Error("One of 'label' or 'icon' is required by the field affix component.");
	}
	const isEditing = useOpenUntilPressEnds(focused);
	const commonStyles = useCommonInputStyles();
	const styles = useStyles();
	const hasError = Boolean(invalid || error);
	const miniLabelActive = placeholderMode === "mini";
	const showSpinner = loading && loadingType === "spinner";
	const errorMessages = [error?.message, typeof invalid === "string" && invalid];
	const errorText = [...new Set(errorMessages)].filter(Boolean).join("\n");
	const labelAffixProps = { disabled, miniLabelActive };

	return (
		<ErrorMessageWrapper message={errorText} focus={error?.ref?.focus}>
			<View
				testID="TSL-InputFieldWrapper"
				style={[
					commonStyles.container,
					styles.frame,
					focused && styles.focused,
					hasError && styles.invalid,
					hasError && focused && styles.focusedInvalid,
					disabled && styles.disabled,
					styleOverride?.container,
					multiline && Platform.OS === "ios" && PixelRatio.getFontScale() !== 1 && styles.narrow,
				]}
			>
				<View style={styles.row}>
					{prefix?.icon && <PrefixIcon iconProps={prefix.icon} disabled={disabled} />}
					<View style={styles.inputArea}>
						{placeholderMode !== "hidden" && (
							<View
								pointerEvents="none"
								style={[
									placeholder ? styles.label : undefined,
									miniLabelActive && styles.miniLabel,
									miniLabelActive && showClearAction && styles.miniLabelBesideClear,
								]}
							>
								<Placeholder
									text={placeholder}
									mode={placeholderMode}
									variation={hasError ? "error" : disabled ? "disabled" : "subdued"}
									styleOverride={styleOverride?.placeholderText}
								/>
							</View>
						)}
						{prefix?.label && hasValue ? (
							<PrefixLabel
								label={prefix.label}
								styleOverride={styleOverride?.prefixLabel}
								{...labelAffixProps}
							/>
						) : null}
						{children}
						{loading && loadingType === "glimmer" && (
							<View
								testID={INPUT_FIELD_WRAPPER_GLIMMERS_TEST_ID}
								style={[styles.glimmers, hasValue && styles.glimmersUnderLabel]}
							>
								<Glimmer size="small" width="80%" />
								<Glimmer size="small" />
								<Glimmer size="small" width="70%" />
							</View>
						)}
						{(showClearAction || suffix?.label || suffix?.icon || showSpinner) && (
							<View style={styles.endContent} {...keepFocus}>
								{showClearAction && (
									<ClearAction
										onPress={onClear}
										isTabStop={!focused}
										hasMarginRight={Boolean(suffix?.icon || suffix?.label)}
									/>
								)}
								{suffix?.label && hasValue ? (
									<SuffixLabel
										label={suffix.label}
										hasLeftMargin={!showClearAction}
										styleOverride={styleOverride?.suffixLabel}
										{...labelAffixProps}
									/>
								) : null}
								{showSpinner && (
									<View style={styles.spinner}>
										<ActivityIndicator testID={INPUT_FIELD_WRAPPER_SPINNER_TEST_ID} />
									</View>
								)}
								{suffix?.icon && (
									<SuffixIcon
										iconProps={suffix.icon}
										disabled={disabled}
										hasLeftMargin={!showClearAction || Boolean(suffix.label)}
										onPress={suffix.onPress}
										accessibilityLabel={suffix.accessibilityLabel}
									/>
								)}
							</View>
						)}
					</View>
				</View>
				{toolbar && (toolbarVisibility === "always" || isEditing) ? (
					<View style={styles.toolbar} {...keepFocus}>
						{toolbar}
					</View>
				) : null}
			</View>
			{assistiveText && !hasError ? (
				<Text
					level="textSupporting"
					variation={disabled ? "disabled" : focused ? "interactive" : "subdued"}
				>
					{assistiveText}
				</Text>
			) : null}
		</ErrorMessageWrapper>
	);
}

interface PlaceholderProps {
	text?: string;
	mode: PlaceholderMode;
	variation: "error" | "disabled" | "subdued";
	styleOverride?: NonNullable<InputFieldWrapperProps["styleOverride"]>["placeholderText"];
}

function Placeholder({ text, mode, variation, styleOverride }: PlaceholderProps) {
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

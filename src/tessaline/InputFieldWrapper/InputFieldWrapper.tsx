import { PixelRatio, Platform, View } from "react-native";
import { ActivityIndicator } from "../ActivityIndicator";
import { ErrorMessageWrapper } from "../ErrorMessageWrapper";
import { Glimmer } from "../Glimmer";
import { keepFocusProps } from "../platform/keepFocusProps";
import { useOpenUntilPressEnds } from "../platform/useOpenUntilPressEnds";
import { Text } from "../Text";
import { PrefixIcon, PrefixLabel, SuffixIcon, SuffixLabel } from "./Affixes";
import { ClearAction } from "./ClearAction";
import { useCommonInputStyles } from "./commonInputStyles";
import { getLabelColor } from "./fieldLabel";
import { Placeholder } from "./Placeholder";
import { useStyles } from "./styles";
import type { InputFieldWrapperProps } from "./types";

export const INPUT_FIELD_WRAPPER_GLIMMERS_TEST_ID = "TSL-InputFieldWrapper-Glimmers";
export const INPUT_FIELD_WRAPPER_SPINNER_TEST_ID = "TSL-InputFieldWrapper-Spinner";

const isIncomplete = (affix: { icon?: string; label?: string } | undefined) =>
	affix !== undefined && affix.icon === undefined && affix.label === undefined;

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
	const helpColor = focused ? "interactive" : "subdued";
	const isNarrow = multiline && Platform.OS === "ios" && PixelRatio.getFontScale() !== 1;
	const showSpinner = loading && loadingType === "spinner";
	const errorMessages = [error?.message, typeof invalid === "string" && invalid];
	const errorText = [...new Set(errorMessages)].filter(Boolean).join("\n");
	const hasEndContent = showClearAction || suffix?.label || suffix?.icon || showSpinner;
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
					isNarrow && styles.narrow,
				]}
			>
				<View style={styles.row}>
					{prefix?.icon && <PrefixIcon icon={prefix.icon} disabled={disabled} />}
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
									variation={getLabelColor(hasError, disabled)}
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
						{hasEndContent && (
							<View style={styles.endContent} {...keepFocusProps}>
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
										icon={suffix.icon}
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
					<View style={styles.toolbar} {...keepFocusProps}>
						{toolbar}
					</View>
				) : null}
			</View>
			{assistiveText && !hasError ? (
				<Text level="textSupporting" variation={disabled ? "disabled" : helpColor}>
					{assistiveText}
				</Text>
			) : null}
		</ErrorMessageWrapper>
	);
}

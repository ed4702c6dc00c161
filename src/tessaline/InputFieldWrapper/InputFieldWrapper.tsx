import { PixelRatio, Platform, View } from "react-native";
import { ErrorMessageWrapper } from "../ErrorMessageWrapper";
import { Glimmer } from "../Glimmer";
import { keepFocusProps } from "../platform/keepFocusProps";
import { useOpenUntilPressEnds } from "../platform/useOpenUntilPressEnds";
import { Text } from "../Text";
import { PrefixIcon, PrefixLabel } from "./Affixes";
import { useCommonInputStyles } from "./commonInputStyles";
import { EndContent } from "./EndContent";
import { getLabelColor } from "./fieldLabel";
import { Placeholder } from "./Placeholder";
import { useStyles } from "./styles";
import type { InputFieldWrapperProps } from "./types";

export const INPUT_FIELD_WRAPPER_GLIMMERS_TEST_ID = "TSL-InputFieldWrapper-Glimmers";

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
	const errorMessages = [error?.message, typeof invalid === "string" && invalid];
	const errorText = [...new Set(errorMessages)].filter(Boolean).join("\n");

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
								disabled={disabled}
								miniLabelActive={miniLabelActive}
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
						<EndContent
							suffix={suffix}
							suffixLabelStyle={styleOverride?.suffixLabel}
							hasValue={hasValue}
							disabled={disabled}
							miniLabelActive={miniLabelActive}
							showSpinner={loading && loadingType === "spinner"}
							showClearAction={showClearAction}
							onClear={onClear}
							isClearTabStop={!focused}
						/>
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

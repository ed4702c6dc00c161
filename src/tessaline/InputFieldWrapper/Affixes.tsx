import { Text as NativeText, type TextStyle, View } from "react-native";
import { Icon, type IconName } from "../Icon";
import { PressableRow } from "../PressableRow";
import { Text } from "../Text";
import { MAX_TEXT_SCALE, scaleText, useTessalineTheme } from "../theme";
import { fonts } from "../theme/fonts";
import { useStyles } from "./styles";

export const prefixIconTestId = "TSL-InputFieldWrapper-PrefixIcon";
export const prefixLabelTestId = "TSL-InputFieldWrapper-PrefixLabel";
export const suffixIconTestId = "TSL-InputFieldWrapper-SuffixIcon";
export const suffixLabelTestId = "TSL-InputFieldWrapper-SuffixLabel";

interface IconAffixProps {
	icon: IconName;
	disabled?: boolean;
}

interface LabelAffixProps {
	label: string;
	disabled?: boolean;
	miniLabelActive: boolean;
	styleOverride?: TextStyle;
}

function AffixIcon({ icon, disabled }: IconAffixProps) {
	const { tokens } = useTessalineTheme();
	return (
		<Icon
			name={icon}
			customColor={disabled ? tokens["color-disabled"] : tokens["color-greyBlue"]}
		/>
	);
}

function AffixText({
	label,
	disabled,
	styleOverride,
}: Pick<LabelAffixProps, "label" | "disabled" | "styleOverride">) {
	const { tokens } = useTessalineTheme();
	if (!styleOverride) return <Text variation={disabled ? "disabled" : "base"}>{label}</Text>;
	return (
		<NativeText
			maxFontSizeMultiplier={MAX_TEXT_SCALE}
			style={[
				fonts.baseRegularRegular,
				scaleText({
					fontSize: tokens["typography--fontSize-base"],
					lineHeight: tokens["typography--lineHeight-base"],
				}),
				{ color: tokens[disabled ? "color-text--secondary" : "color-text"] },
				styleOverride,
			]}
		>
			{label}
		</NativeText>
	);
}

export function PrefixIcon(props: IconAffixProps) {
	const styles = useStyles();
	return (
		<View testID={prefixIconTestId} style={styles.prefix}>
			<View style={styles.prefixIcon}>
				<AffixIcon {...props} />
			</View>
		</View>
	);
}

export function PrefixLabel({ miniLabelActive, ...textProps }: LabelAffixProps) {
	const styles = useStyles();
	return (
		<View testID={prefixLabelTestId} style={styles.prefix}>
			<View style={[styles.prefixLabel, miniLabelActive && styles.affixUnderLabel]}>
				<AffixText {...textProps} />
			</View>
		</View>
	);
}

interface SuffixLabelProps extends LabelAffixProps {
	hasLeftMargin?: boolean;
}

export function SuffixLabel({
	miniLabelActive,
	hasLeftMargin = true,
	...textProps
}: SuffixLabelProps) {
	const styles = useStyles();
	return (
		<View
			testID={suffixLabelTestId}
			style={[styles.affix, hasLeftMargin && styles.suffixLabelMargin]}
		>
			<View style={[styles.suffixLabel, miniLabelActive && styles.affixUnderLabel]}>
				<AffixText {...textProps} />
			</View>
		</View>
	);
}

interface SuffixIconProps extends IconAffixProps {
	hasLeftMargin?: boolean;
	onPress?: () => void;
	accessibilityLabel?: string;
}

export function SuffixIcon({
	hasLeftMargin = false,
	onPress,
	accessibilityLabel,
	...iconProps
}: SuffixIconProps) {
	const styles = useStyles();
	const marginStyle = hasLeftMargin && styles.suffixIconMargin;
	return (
		<View testID={suffixIconTestId} style={styles.affix}>
			{onPress ? (
				<PressableRow
					accessibilityLabel={accessibilityLabel}
					onPress={onPress}
					style={[styles.suffixIcon, marginStyle]}
				>
					<AffixIcon {...iconProps} />
				</PressableRow>
			) : (
				<View style={[styles.suffixIcon, marginStyle]} pointerEvents="none">
					<AffixIcon {...iconProps} />
				</View>
			)}
		</View>
	);
}

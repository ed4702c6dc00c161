import { useState } from "react";
import { View } from "react-native";
import { ActionLabel } from "../ActionLabel";
import { Icon } from "../Icon";
import { PressableRow } from "../PressableRow";
import { useBusyButton } from "../platform/useBusyButton";
import type { ColorName } from "../theme";
import { InternalButtonLoading } from "./InternalButtonLoading";
import { useStyles } from "./styles";
import type { ButtonProps, ButtonType, ButtonVariation } from "./types";

interface ContentColors {
	label: ColorName;
	icon: ColorName;
}

const onFilledButton: ContentColors = { label: "onPrimary", icon: "white" };
const subtle: ContentColors = { label: "subtle", icon: "interactiveSubtle" };
const onWhiteButton: Record<ButtonVariation, ContentColors> = {
	work: { label: "interactive", icon: "interactive" },
	learning: subtle,
	destructive: { label: "destructive", icon: "destructive" },
	cancel: subtle,
};

const getColors = (variation: ButtonVariation, type: ButtonType): ContentColors =>
	type === "primary" && variation !== "cancel" ? onFilledButton : onWhiteButton[variation];

export function Button({
	label,
	onPress,
	variation = "work",
	type = "primary",
	size = "base",
	fullWidth = true,
	fullHeight = false,
	disabled = false,
	loading = false,
	icon,
	accessibilityLabel = label,
	accessibilityHint,
	testID,
	onTextLayout,
	UNSAFE_style,
}: ButtonProps) {
	const styles = useStyles();
	const [isPressed, setIsPressed] = useState(false);
	const busyProps = useBusyButton(loading && !disabled);
	const colors = getColors(variation, type);
	/** A button without an outline is aligned with the texts around it. */
	const isAtTextEdge = type === "tertiary" && size === "small" && !fullWidth;

	const button = (
		<PressableRow
			ref={busyProps.ref}
			onPress={loading ? undefined : onPress}
			onPressIn={() => setIsPressed(!loading)}
			onPressOut={() => setIsPressed(false)}
			disabled={disabled || busyProps.disabled}
			accessibilityLabel={accessibilityLabel}
			accessibilityHint={accessibilityHint}
			accessibilityState={{ disabled, busy: loading }}
			testID={testID ? `TSL-${testID}-Button` : accessibilityLabel}
			style={[
				styles.pressable,
				fullWidth ? styles.pressableFullWidth : styles.pressableFitToLabel,
				fullHeight && styles.pressableFullHeight,
			]}
			pressedStyle={loading ? {} : styles.pressed}
		>
			<View
				style={[
					styles.body,
					styles[size],
					styles[variation],
					styles[type],
					type === "secondary" && variation === "cancel" && styles.secondaryCancel,
					disabled && styles.disabled,
					fullWidth && styles.fullWidth,
					isAtTextEdge && styles.smallTertiary,
					fullHeight && styles.fullHeight,
					isPressed && styles.pressedBody,
					UNSAFE_style?.container,
				]}
			>
				{loading ? <InternalButtonLoading variation={variation} type={type} /> : null}
				<View
					testID="contentContainer"
					style={[
						styles.content,
						icon && (label ? styles.contentWithIconAndLabel : styles.contentWithIcon),
						UNSAFE_style?.contentContainer,
					]}
				>
					{icon ? (
						<View testID="iconContainer" style={[styles.icon, UNSAFE_style?.iconContainer]}>
							<Icon name={icon} color={disabled ? "disabled" : colors.icon} />
						</View>
					) : null}
					{label ? (
						<View
							testID="actionLabelContainer"
							style={[styles.label, UNSAFE_style?.actionLabelContainer]}
						>
							<ActionLabel
								variation={colors.label}
								disabled={disabled}
								align={icon || isAtTextEdge ? "start" : undefined}
								onTextLayout={onTextLayout}
							>
								{label}
							</ActionLabel>
						</View>
					) : null}
				</View>
			</View>
		</PressableRow>
	);
	if (fullWidth) return button;
	return (
		<View style={[styles.fitToLabel, fullHeight && styles.fitToLabelFullHeight]}>{button}</View>
	);
}

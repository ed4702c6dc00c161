import type { AccessibilityRole } from "react-native";
import { View } from "react-native";
import { Icon } from "../Icon";
import { PressableRow } from "../PressableRow";
import { Typography } from "../Typography";
import { buildThemedStyles, tokens as defaultTokens, getColor, useTessalineTheme } from "../theme";
import type { ChipProps } from "./types";

const touchArea = { top: 8, bottom: 8, left: 4, right: 4 };
const rolesWithCheckedState: AccessibilityRole[] = ["radio", "switch", "togglebutton", "checkbox"];

const useStyles = buildThemedStyles((tokens) => ({
	chip: {
		flexDirection: "row",
		alignItems: "center",
		justifyContent: "center",
		minHeight: tokens["space-larger"] + tokens["space-small"],
		marginTop: tokens["space-small"],
		marginHorizontal: tokens["space-smaller"],
		paddingHorizontal: tokens["space-slim"],
		borderRadius: tokens["radius-circle"],
		borderWidth: tokens["border-base"],
	},
	background: {
		backgroundColor: tokens["color-interactive--background"],
		borderColor: "transparent",
	},
	surface: { backgroundColor: tokens["color-surface"], borderColor: tokens["color-border"] },
	icon: { paddingEnd: tokens["space-smaller"] },
	label: { flexShrink: 1, paddingHorizontal: tokens["space-smaller"] },
	dismiss: {
		padding: tokens["space-smallest"],
		marginStart: tokens["space-smaller"],
		borderRadius: tokens["radius-circle"],
		backgroundColor: tokens["color-surface--background"],
	},
	dismissOnBackground: { backgroundColor: tokens["color-surface"] },
}));

/** A short option, such as a filter. */
export function Chip({
	label,
	icon,
	onPress,
	isActive = false,
	accent,
	inactiveBackgroundColor = "background",
	isDismissible = false,
	accessibilityLabel = label,
	accessibilityRole = "radio",
	...identifiers
}: ChipProps) {
	const { tokens } = useTessalineTheme();
	const styles = useStyles();
	const activeColor = accent ? getColor(tokens, accent) : tokens["color-surface--reverse"];
	return (
		<PressableRow
			{...identifiers}
			testID="chipTest"
			onPress={onPress}
			disabled={typeof onPress !== "function"}
			hitSlop={touchArea}
			accessibilityLabel={accessibilityLabel}
			accessibilityRole={accessibilityRole}
			accessibilityState={
				rolesWithCheckedState.includes(accessibilityRole) ? { checked: isActive } : undefined
			}
			style={[
				styles.chip,
				styles[inactiveBackgroundColor],
				isActive && { backgroundColor: activeColor },
			]}
		>
			{icon ? (
				<View style={styles.icon}>
					<Icon name={icon} customColor={isActive ? tokens["color-surface"] : activeColor} />
				</View>
			) : null}
			<View style={styles.label}>
				<Typography
					color="base"
					fontWeight="medium"
					maxLines="single"
					maxFontScaleSize={defaultTokens["typography--fontSize-large"]}
					reverseTheme={isActive}
					selectable={false}
				>
					{label}
				</Typography>
			</View>
			{isDismissible ? (
				<View
					style={[
						styles.dismiss,
						!isActive && inactiveBackgroundColor === "background" && styles.dismissOnBackground,
					]}
				>
					<Icon name="remove" size="small" />
				</View>
			) : null}
		</PressableRow>
	);
}

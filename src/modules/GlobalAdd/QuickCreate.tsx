import { useIntl } from "react-intl";
import { Animated, View } from "react-native";
import {
	buildThemedStyles,
	type ColorName,
	Icon,
	type IconName,
	PressableRow,
	Typography,
} from "@/tessaline";
import { messages } from "./messages";
import { useAnimatedNumber } from "./useAnimatedNumber";
import { ADD_BUTTON_SIZE } from "./usePositionStyles";

/** The distance between entries, and from the "+" to the lowest one. */
const ENTRY_DISTANCE = 64;
const ICON_SIZE = 48;

interface QuickCreateProps {
	title: string;
	icon: IconName;
	iconColor?: ColorName;
	isEmphasized?: boolean;
	/** 0 for the lowest entry. */
	itemPosition: number;
	visible: boolean;
	onPress: () => void;
}

/** A menu entry: its title, and its icon above the "+". */
export function QuickCreate({
	title,
	icon,
	iconColor,
	isEmphasized = false,
	itemPosition,
	visible,
	onPress,
}: QuickCreateProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const opacity = useAnimatedNumber(visible ? 1 : 0, { from: 0 });
	return (
		<Animated.View style={[styles.entry, { bottom: (itemPosition + 1) * ENTRY_DISTANCE, opacity }]}>
			<PressableRow
				accessibilityRole="button"
				accessibilityLabel={formatMessage(messages.quickCreateButtonAccessibilityLabel, { title })}
				onPress={onPress}
				style={styles.row}
			>
				<View style={styles.label}>
					<Typography
						color="heading"
						size={isEmphasized ? "large" : "default"}
						fontWeight={isEmphasized ? "bold" : "semiBold"}
						selectable={false}
					>
						{title}
					</Typography>
				</View>
				<View style={[styles.icon, isEmphasized && styles.emphasized]}>
					<Icon name={icon} color={isEmphasized ? "surface" : iconColor} />
				</View>
			</PressableRow>
		</Animated.View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	entry: { position: "absolute", right: 0, height: ADD_BUTTON_SIZE, justifyContent: "center" },
	row: { flexDirection: "row", alignItems: "center", gap: tokens["space-small"] },
	label: {
		paddingVertical: tokens["space-smaller"],
		paddingHorizontal: tokens["space-slim"],
		borderRadius: tokens["radius-circle"],
		backgroundColor: tokens["color-surface"],
	},
	icon: {
		width: ICON_SIZE,
		height: ICON_SIZE,
		marginRight: tokens["space-smaller"],
		alignItems: "center",
		justifyContent: "center",
		borderRadius: tokens["radius-circle"],
		backgroundColor: tokens["color-surface"],
		...tokens["shadow-base"],
	},
	emphasized: {
		width: ADD_BUTTON_SIZE,
		height: ADD_BUTTON_SIZE,
		marginLeft: -tokens["space-smaller"],
		marginRight: 0,
		backgroundColor: tokens["color-interactive--subtle"],
	},
}));

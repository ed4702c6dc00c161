import {
	InputAccessoryView,
	Keyboard,
	Platform,
	PlatformColor,
	Pressable,
	View,
} from "react-native";
import { Icon } from "../Icon";
import { useTessalineI18n } from "../i18n";
import { Text } from "../Text";
import { buildThemedStyles, useTessalineTheme } from "../theme";
import type { InputAccessoryBarProps } from "./InputAccessoryBar.types";

const useStyles = buildThemedStyles((tokens) => ({
	bar: {
		flexDirection: "row",
		justifyContent: "flex-end",
		alignItems: "center",
		height: 44,
		paddingHorizontal: tokens["space-small"],
		borderTopWidth: tokens["space-minuscule"],
		borderTopColor: tokens["color-border"],
		backgroundColor: tokens["color-surface--background"],
	},
	button: {
		minWidth: 44,
		height: 44,
		paddingHorizontal: tokens["space-small"],
		alignItems: "center",
		justifyContent: "center",
	},
	pressed: { opacity: tokens["opacity-pressed"] },
}));

/**
 * The row above the iOS keyboard, which has no key for the next field. Each field needs its own, since iOS shows a
 * shared one only for the first field.
 */
export function InputAccessoryBar({
	inputAccessoryID,
	isActive,
	...actions
}: InputAccessoryBarProps) {
	const styles = useStyles();
	const { theme } = useTessalineTheme();
	if (Platform.OS !== "ios") return null;
	return (
		<InputAccessoryView nativeID={inputAccessoryID}>
			<View
				style={[styles.bar, theme === "dark" && { backgroundColor: PlatformColor("systemGray3") }]}
			>
				{isActive && <Actions {...actions} />}
			</View>
		</InputAccessoryView>
	);
}

function Actions({
	canFocusNext,
	onFocusNext,
}: Pick<InputAccessoryBarProps, "canFocusNext" | "onFocusNext">) {
	const styles = useStyles();
	const { t } = useTessalineI18n();
	return (
		<>
			{canFocusNext && (
				<Pressable
					accessibilityRole="button"
					accessibilityLabel={t("next")}
					onPress={onFocusNext}
					style={({ pressed }) => [styles.button, pressed && styles.pressed]}
				>
					<Icon name="arrowDown" color="interactive" />
				</Pressable>
			)}
			<Pressable
				accessibilityRole="button"
				onPress={Keyboard.dismiss}
				style={({ pressed }) => [styles.button, pressed && styles.pressed]}
			>
				<Text variation="interactive">{t("done")}</Text>
			</Pressable>
		</>
	);
}

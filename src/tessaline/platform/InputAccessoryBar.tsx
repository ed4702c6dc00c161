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

/** The row above the iPhone's keyboard, which has no key that leads to the next field. */
export function InputAccessoryBar(props: InputAccessoryBarProps) {
	return Platform.OS === "ios" ? <Bar {...props} /> : null;
}

function Bar({ inputAccessoryID, canFocusNext, onFocusNext }: InputAccessoryBarProps) {
	const styles = useStyles();
	const { theme } = useTessalineTheme();
	const { t } = useTessalineI18n();
	return (
		<InputAccessoryView nativeID={inputAccessoryID}>
			<View
				style={[styles.bar, theme === "dark" && { backgroundColor: PlatformColor("systemGray3") }]}
			>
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
			</View>
		</InputAccessoryView>
	);
}

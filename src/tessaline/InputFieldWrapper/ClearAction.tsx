import { Platform, Pressable, View } from "react-native";
import { Icon } from "../Icon";
import { useTessalineI18n } from "../i18n";
import { withoutPressDelay } from "../platform/withoutPressDelay";
import { useStyles } from "./styles";
import type { ClearActionProps } from "./types";

export function ClearAction({
	onPress,
	hasMarginRight = false,
	isTabStop = true,
}: ClearActionProps) {
	const styles = useStyles();
	const { t } = useTessalineI18n();
	return (
		<Pressable
			{...withoutPressDelay}
			accessibilityRole="button"
			accessibilityLabel={t("InputFieldWrapper.clear")}
			// Android's screen reader can only press elements that are focusable.
			tabIndex={isTabStop || Platform.OS !== "web" ? 0 : -1}
			hitSlop={{ left: 4, right: 4 }}
			onPress={onPress}
			style={({ pressed }) => [
				styles.clear,
				hasMarginRight && styles.clearMargin,
				pressed && styles.pressed,
			]}
		>
			<View style={styles.clearCircle}>
				<Icon name="cross" size="small" color="interactiveSubtle" />
			</View>
		</Pressable>
	);
}

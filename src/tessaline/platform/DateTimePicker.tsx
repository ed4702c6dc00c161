import { Platform } from "react-native";
import DateTimePickerModal from "react-native-modal-datetime-picker";
import { useTessalineI18n } from "../i18n";
import { useTessalineTheme } from "../theme";
import type { DateTimePickerProps } from "./DateTimePicker.types";

/** The phone's own picker, over the screen. */
export function DateTimePicker({
	mode,
	timeZone,
	hasValue: _hasValue,
	accessibilityLabel: _accessibilityLabel,
	...props
}: DateTimePickerProps) {
	const { t } = useTessalineI18n();
	const { theme, tokens } = useTessalineTheme();
	return (
		<DateTimePickerModal
			{...props}
			mode={mode}
			// By name, since an offset in minutes is wrong on days when the clocks change.
			timeZoneName={timeZone}
			display={Platform.OS === "ios" ? (mode === "date" ? "inline" : "spinner") : "default"}
			isDarkModeEnabled={theme === "dark"}
			buttonTextColorIOS={tokens["color-interactive"]}
			accentColor={tokens["color-interactive"]}
			confirmTextIOS={t("done")}
			cancelTextIOS={t("cancel")}
		/>
	);
}

import Picker, { DateTimePickerAndroid } from "@react-native-community/datetimepicker";
import { useEffect, useRef, useState } from "react";
import { Platform, Pressable, View } from "react-native";
import { useLatest } from "@/utils/useLatest";
import { ActionLabel } from "../ActionLabel";
import { useTessalineI18n } from "../i18n";
import { buildThemedStyles, useTessalineTheme } from "../theme";
import type { DateTimePickerProps } from "./DateTimePicker.types";
import { Sheet } from "./Sheet";
import type { SheetHandle } from "./Sheet.types";
import { useInsets } from "./safeArea";

const useStyles = buildThemedStyles((tokens) => ({
	buttons: { flexDirection: "row", justifyContent: "space-between" },
	button: { padding: tokens["space-base"] },
	pressed: { opacity: tokens["opacity-pressed"] },
	// The native picker has a fixed width.
	picker: { alignItems: "center", paddingHorizontal: tokens["space-small"] },
}));

/** The native picker: a dialog on Android, a calendar or wheel in a sheet on iOS. */
export const DateTimePicker = (props: DateTimePickerProps) =>
	Platform.OS === "android" ? <Dialog {...props} /> : <Wheel {...props} />;

function Dialog(props: DateTimePickerProps) {
	const { isVisible } = props;
	const latest = useLatest(props);
	// Depends only on `isVisible`: reopening the dialog at the next render would lose the selection.
	useEffect(() => {
		if (!isVisible) return;
		const { date, timeZone, mode, is24Hour, minuteInterval, minimumDate, maximumDate } =
			latest.current;
		let isOpen = true;
		const answer = (picked?: Date) => {
			if (!isOpen) return;
			isOpen = false;
			if (picked) latest.current.onConfirm(picked);
			else latest.current.onCancel();
		};
		DateTimePickerAndroid.open({
			...{ value: date, mode, is24Hour, minuteInterval, minimumDate, maximumDate },
			// By name, since a fixed offset is wrong on days when the clocks change.
			timeZoneName: timeZone,
			onValueChange: (_event, picked) => answer(picked),
			onDismiss: answer,
			onError: () => answer(),
		});
		return () => {
			if (isOpen) DateTimePickerAndroid.dismiss(mode).catch(() => undefined);
			isOpen = false;
		};
	}, [isVisible]);
	return null;
}

/** Uses the kit's sheet, since iOS can't show another type of window above it. */
function Wheel(props: DateTimePickerProps) {
	const { isVisible, mode, onConfirm, onCancel } = props;
	const { t } = useTessalineI18n();
	const { theme, tokens } = useTessalineTheme();
	const { bottom } = useInsets();
	const styles = useStyles();
	const sheet = useRef<SheetHandle>(null);
	const latest = useLatest(props);
	const [turnedTo, setTurnedTo] = useState(props.date);
	useEffect(() => {
		if (!isVisible) return sheet.current?.close();
		setTurnedTo(latest.current.date);
		sheet.current?.open();
	}, [isVisible]);

	const button = (label: string, onPress: () => void) => (
		<Pressable
			accessibilityRole="button"
			onPress={onPress}
			style={({ pressed }) => [styles.button, pressed && styles.pressed]}
		>
			<ActionLabel>{label}</ActionLabel>
		</Pressable>
	);
	return (
		<Sheet
			ref={sheet}
			label={props.accessibilityLabel}
			// Drags turn the wheel instead of moving the sheet.
			scrollEnabled={false}
			onPositionChange={(position) => {
				if (position < 0 && latest.current.isVisible) onCancel();
			}}
			header={
				<View style={styles.buttons}>
					{button(t("cancel"), onCancel)}
					{button(t("done"), () => onConfirm(turnedTo))}
				</View>
			}
		>
			<View style={[styles.picker, { paddingBottom: bottom }]}>
				<Picker
					value={turnedTo}
					mode={mode}
					display={mode === "date" ? "inline" : "spinner"}
					timeZoneName={props.timeZone}
					locale={props.locale}
					minuteInterval={props.minuteInterval}
					minimumDate={props.minimumDate}
					maximumDate={props.maximumDate}
					themeVariant={theme === "dark" ? "dark" : "light"}
					accentColor={tokens["color-interactive"]}
					testID={props.testID}
					onValueChange={(_event, picked) => setTurnedTo(picked)}
				/>
			</View>
		</Sheet>
	);
}

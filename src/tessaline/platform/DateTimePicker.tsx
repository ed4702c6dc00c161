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
	Platform.OS === "android" ? <AndroidDialog {...props} /> : <IosSheet {...props} />;

/** Renders nothing: Android shows the dialog itself. */
function AndroidDialog(props: DateTimePickerProps) {
	const { isVisible } = props;
	const latestPropsRef = useLatest(props);
	// Depends only on `isVisible`: reopening the dialog at the next render would lose the selection.
	useEffect(() => {
		if (!isVisible) return;
		const { date, timeZone, mode, is24Hour, minuteInterval, minimumDate, maximumDate } =
			latestPropsRef.current;
		let isOpen = true;
		const closeWith = (picked?: Date) => {
			if (!isOpen) return;
			isOpen = false;
			if (picked) latestPropsRef.current.onConfirm(picked);
			else latestPropsRef.current.onCancel();
		};
		DateTimePickerAndroid.open({
			value: date,
			mode,
			is24Hour,
			minuteInterval,
			minimumDate,
			maximumDate,
			// By name, since a fixed offset is wrong on days when the clocks change.
			timeZoneName: timeZone,
			onValueChange: (_event, picked) => closeWith(picked),
			onDismiss: closeWith,
			onError: () => closeWith(),
		});
		return () => {
			if (isOpen) DateTimePickerAndroid.dismiss(mode).catch(() => undefined);
			isOpen = false;
		};
	}, [isVisible]);
	return null;
}

/** Uses the kit's sheet, since iOS can't show another type of window above it. */
function IosSheet(props: DateTimePickerProps) {
	const { isVisible, mode, onConfirm, onCancel } = props;
	const { t } = useTessalineI18n();
	const { theme, tokens } = useTessalineTheme();
	const { bottom } = useInsets();
	const styles = useStyles();
	const sheetRef = useRef<SheetHandle>(null);
	const latestPropsRef = useLatest(props);
	const [selectedDate, setSelectedDate] = useState(props.date);
	useEffect(() => {
		if (!isVisible) return sheetRef.current?.close();
		setSelectedDate(latestPropsRef.current.date);
		sheetRef.current?.open();
	}, [isVisible]);

	const renderButton = (label: string, onPress: () => void) => (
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
			ref={sheetRef}
			label={props.accessibilityLabel}
			// Drags turn the wheel instead of moving the sheet.
			scrollEnabled={false}
			onPositionChange={(position) => {
				if (position < 0 && latestPropsRef.current.isVisible) onCancel();
			}}
			header={
				<View style={styles.buttons}>
					{renderButton(t("cancel"), onCancel)}
					{renderButton(t("done"), () => onConfirm(selectedDate))}
				</View>
			}
		>
			<View style={[styles.picker, { paddingBottom: bottom }]}>
				<Picker
					value={selectedDate}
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
					onValueChange={(_event, picked) => setSelectedDate(picked)}
				/>
			</View>
		</Sheet>
	);
}

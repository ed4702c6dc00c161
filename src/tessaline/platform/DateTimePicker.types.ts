export interface DateTimePickerProps {
	mode: "date" | "time";
	isVisible: boolean;
	/** The picker's initial value. */
	date: Date;
	/** False if `date` is only the initial value of an empty field. */
	hasValue: boolean;
	/** The time zone in which the value is shown. */
	timeZone: string;
	is24Hour?: boolean;
	locale?: string;
	minuteInterval?: 1 | 5;
	minimumDate?: Date;
	maximumDate?: Date;
	accessibilityLabel?: string;
	onConfirm: (picked: Date) => void;
	onCancel: () => void;
	testID?: string;
}

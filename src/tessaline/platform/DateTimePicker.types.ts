export interface DateTimePickerProps {
	mode: "date" | "time";
	isVisible: boolean;
	/** Where the picker starts. */
	date: Date;
	/** Whether `date` is a value, and not only a place to start from. */
	hasValue: boolean;
	/** The zone whose calendar and clock are shown. */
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

export interface AlertButton {
	text: string;
	style?: "default" | "cancel" | "destructive";
	onPress?: () => void;
	/** The one that stands out on an iPhone. */
	isPreferred?: boolean;
}

export interface Alerts {
	/**
	 * The phone's own question, above everything. Without buttons there is one that says "OK". Only
	 * with `cancelable` does a press outside or the back button close it; then `onDismiss` runs.
	 */
	alert(
		title: string,
		message?: string,
		buttons?: AlertButton[],
		options?: { cancelable?: boolean; onDismiss?: () => void },
	): void;
}

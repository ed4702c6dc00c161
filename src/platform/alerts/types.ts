export interface AlertButton {
	text: string;
	style?: "default" | "cancel" | "destructive";
	onPress?: () => void;
	/** Highlighted on an iPhone. */
	isPreferred?: boolean;
}

export interface Alerts {
	/**
	 * The phone's own alert, above everything. Without buttons it gets an "OK". Only with `cancelable` does a
	 * press outside or the back button close it.
	 */
	alert(
		title: string,
		message?: string,
		buttons?: AlertButton[],
		options?: { cancelable?: boolean },
	): void;
}

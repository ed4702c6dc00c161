export interface ToastRequest {
	message: string;
	bottomTabsVisible?: boolean;
	position?: "bottom" | "top";
	/** A button beside the message, for example to open what was made. */
	action?: { label: string; onPress: () => void };
}

export interface ToastProps {
	bottomOffset?: number;
}

export interface ToastSettings {
	/** True in automated builds: no toast is shown. */
	silent: boolean;
}

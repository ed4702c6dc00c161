export interface ToastRequest {
	message: string;
	bottomTabsVisible?: boolean;
	position?: "bottom" | "top";
}

export interface ToastProps {
	bottomOffset?: number;
}

export interface ToastSettings {
	/** True in automated builds: no toast is shown. */
	silent?: boolean;
	tabBarHeight?: number;
}

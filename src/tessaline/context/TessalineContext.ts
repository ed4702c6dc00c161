import { createContext, useContext } from "react";
import { Alert } from "react-native";

interface AlertButton {
	text: string;
	style?: "default" | "cancel" | "destructive";
	onPress?: () => void;
}

export interface FloatSeparators {
	decimal: string;
	group: string;
}

/** The app's settings for the kit. All have defaults, so that the kit also works alone. */
export interface TessalineContextValue {
	locale: string;
	/** Unicode date patterns. */
	dateFormat: string;
	timeFormat: string;
	/** An IANA time zone. */
	timeZone: string;
	isOnline: boolean;
	onLogError: (error: unknown) => void;
	floatSeparators: FloatSeparators;
	currencySymbol: string;
	headerHeight: number;
	setHeaderHeight: (height: number) => void;
	/** Shows the phone's native alert. Without buttons, it has one that closes it. */
	showAlert: (title: string, message?: string, buttons?: AlertButton[]) => void;
}

export const tessalineContextDefaultValues: TessalineContextValue = {
	locale: "en",
	dateFormat: "PP",
	timeFormat: "p",
	timeZone: Intl.DateTimeFormat().resolvedOptions().timeZone,
	isOnline: true,
	onLogError: () => undefined,
	floatSeparators: { decimal: ".", group: "," },
	currencySymbol: "$",
	headerHeight: 0,
	setHeaderHeight: () => undefined,
	showAlert: (title, message, buttons) => Alert.alert(title, message, buttons),
};

export const TessalineContext = createContext(tessalineContextDefaultValues);

export const useTessalineContext = (): TessalineContextValue => useContext(TessalineContext);

import { createContext, useContext } from "react";
import { Alert } from "react-native";

interface AlertButton {
	text: string;
	style?: "default" | "cancel" | "destructive";
	onPress?: () => void;
}

/** What the app tells the kit. Everything has a default, so that the kit also works alone. */
export interface TessalineContextValue {
	locale: string;
	/** Patterns in the Unicode date-field notation. */
	dateFormat: string;
	timeFormat: string;
	/** An IANA zone. */
	timeZone: string;
	isOnline: boolean;
	onLogError: (error: unknown) => void;
	floatSeparators: { decimal: string; group?: string };
	currencySymbol: string;
	headerHeight: number;
	setHeaderHeight: (height: number) => void;
	/** The phone's own question; without buttons it has one that closes it. */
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

import { createContext, type PropsWithChildren } from "react";
import { Platform } from "react-native";

/** Whether texts can be selected by default. */
export const SelectionContext = createContext(true);

/**
 * Wraps the texts of a button or of any other element that is read as a whole. Android's screen reader focuses each
 * selectable text separately and leaves it out of the surrounding element's text.
 */
export const HeardAsOne = ({ children }: PropsWithChildren) => (
	<SelectionContext value={Platform.OS !== "android"}>{children}</SelectionContext>
);

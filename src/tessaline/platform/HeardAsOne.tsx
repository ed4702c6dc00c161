import { createContext, type PropsWithChildren } from "react";
import { Platform } from "react-native";

/** Whether texts can be selected that don't say so themselves. */
export const SelectionContext = createContext(true);

/**
 * Around the texts of a button or of anything else that is said whole. Android's screen reader stops at each
 * text that can be selected, and leaves it out of what is said around it.
 */
export const HeardAsOne = ({ children }: PropsWithChildren) => (
	<SelectionContext value={Platform.OS !== "android"}>{children}</SelectionContext>
);

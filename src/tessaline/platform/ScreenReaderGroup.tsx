import { createContext, type PropsWithChildren, useContext } from "react";
import { Platform } from "react-native";

/** Whether the phone's screen reader is on. */
export const ScreenReaderContext = createContext(false);

const ScreenReaderGroupContext = createContext(false);

/** Whether a surrounding element is read as a whole, so that its parts must not be elements of their own. */
export const useIsInScreenReaderGroup = (): boolean => useContext(ScreenReaderGroupContext);

/**
 * Whether texts can be selected by default. Android's screen reader focuses each selectable text separately, leaves it
 * out of the surrounding element's text, and offers to activate it, which does nothing.
 */
export function useCanSelect(): boolean {
	const isScreenReaderOn = useContext(ScreenReaderContext);
	const isInGroup = useIsInScreenReaderGroup();
	return Platform.OS !== "android" || !(isScreenReaderOn || isInGroup);
}

/** Wraps the texts of a button or of any other element that is read as a whole. */
export const ScreenReaderGroup = ({ children }: PropsWithChildren) => (
	<ScreenReaderGroupContext value={true}>{children}</ScreenReaderGroupContext>
);

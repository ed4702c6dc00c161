import { Platform } from "react-native";
import { useTessalineTheme } from "../theme";
import { useScreenInformation } from "./useScreenInformation";

type SaveButtonPosition = "sticky" | "inline";

interface SaveButtonPositionOptions {
	formContentHeight: number;
	isBottomSheetOpen: boolean;
	showStickySaveButton: boolean;
	keyboardHeight: number;
	keyboardScreenY: number;
}

/** Whether the save button is fixed below the form, or scrolls with its content. */
export function useSaveButtonPosition({
	formContentHeight,
	isBottomSheetOpen,
	showStickySaveButton,
	keyboardHeight,
	keyboardScreenY,
}: SaveButtonPositionOptions): { saveButtonPosition: SaveButtonPosition } {
	const { headerHeight } = useScreenInformation();
	const { tokens } = useTessalineTheme();
	if (showStickySaveButton) return { saveButtonPosition: "sticky" };
	if (Platform.OS === "android" || isBottomSheetOpen) return { saveButtonPosition: "inline" };
	const contentEnd = formContentHeight + headerHeight + tokens["space-large"];
	const isUnderKeyboard = keyboardHeight !== 0 && contentEnd > keyboardScreenY;
	return { saveButtonPosition: isUnderKeyboard ? "inline" : "sticky" };
}

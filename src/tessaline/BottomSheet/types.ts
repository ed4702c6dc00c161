import type { ReactNode, Ref } from "react";
import type { IconName } from "../Icon";
import type { TextAlign } from "../Typography";
import type { ColorName } from "../theme";

export interface BottomSheetHandle {
	open(): void;
	close(): void;
}

export interface BottomSheetProps {
	ref?: Ref<BottomSheetHandle>;
	/** A function creates the options at each opening, and gets the function that closes the sheet. */
	children?: ReactNode | ((close: () => void) => ReactNode);
	heading?: string;
	showCancel?: boolean;
	loading?: boolean;
	onOpen?: () => void;
	onClose?: () => void;
}

export interface BottomSheetOptionProps {
	text: string;
	icon?: IconName;
	iconColor?: ColorName;
	destructive?: boolean;
	textAlign?: TextAlign;
	textTransform?: "capitalize" | "none";
	onPress?: () => void;
}

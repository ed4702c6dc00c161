import type { ReactNode, Ref } from "react";

export interface ContentOverlayHandle {
	open(): void;
	close(): void;
}

export interface ContentOverlayProps {
	ref?: Ref<ContentOverlayHandle>;
	children?: ReactNode;
	title?: string;
	showDismiss?: boolean;
	onOpen?: () => void;
	/** Called after every closing, whatever caused it. */
	onClose?: () => void;
	/** Called instead of closing when the user dismisses the overlay in any way. The caller then has to close it. */
	onBeforeExit?: () => void;
	isDraggable?: boolean;
	adjustToContentHeight?: boolean;
	fullScreen?: boolean;
	scrollEnabled?: boolean;
	keyboardShouldPersistTaps?: boolean;
	/** Has no effect, like the next option: every overlay avoids the keyboard. */
	avoidKeyboardLikeIOS?: boolean;
	keyboardAvoidingBehavior?: "padding" | "height";
	loading?: boolean;
	modalBackgroundColor?: "surface" | "background";
	accessibilityLabel?: string;
}

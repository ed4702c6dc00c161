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
	/** After any closing, whatever closed it. */
	onClose?: () => void;
	/** In place of closing, when the user dismisses it in any way; the owner closes it then. */
	onBeforeExit?: () => void;
	isDraggable?: boolean;
	adjustToContentHeight?: boolean;
	fullScreen?: boolean;
	scrollEnabled?: boolean;
	keyboardShouldPersistTaps?: boolean;
	avoidKeyboardLikeIOS?: boolean;
	keyboardAvoidingBehavior?: "padding" | "height";
	loading?: boolean;
	modalBackgroundColor?: "surface" | "background";
	accessibilityLabel?: string;
}

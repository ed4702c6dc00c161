import type { ReactNode, Ref, RefObject } from "react";
import type { Text } from "react-native";

export interface SheetHandle {
	open(): void;
	close(): void;
}

export interface SheetProps {
	ref?: Ref<SheetHandle>;
	children?: ReactNode;
	/** For screen readers. */
	label?: string;
	/** Where a phone's screen reader begins. */
	headingRef?: RefObject<Text | null>;
	/** Stays in place above the content. The sheet can be dragged by it. */
	header?: ReactNode;
	/** As tall as its content, most of the screen, or all of it. */
	height?: "content" | "large" | "full";
	/** Without it, content of a "large" or "full" sheet fills that height, and may scroll by itself. */
	scrollEnabled?: boolean;
	isDraggable?: boolean;
	keyboardShouldPersistTaps?: boolean;
	backgroundColor?: string;
	/** -1 once it has closed, 0 as soon as it opens. */
	onPositionChange?: (position: number) => void;
	/**
	 * When the person wants to leave: by the backdrop, a drag, the back button or Escape. Without it the
	 * sheet closes; with it, it stays until `close()`.
	 */
	onDismissRequest?: () => void;
	/** Whether content has gone under the header. */
	onScrolledChange?: (isScrolled: boolean) => void;
}

/** What draws the open sheet. It opens as it mounts, and is taken away after position -1. */
export interface SheetPanelProps extends Omit<SheetProps, "onDismissRequest"> {
	onPositionChange: (position: number) => void;
	onDismissRequest: () => void;
	/** A dismissal may be refused, so a drag must not close the sheet by itself. */
	isGuarded: boolean;
}

import type { ReactNode } from "react";

export interface ErrorMessageWrapperProps {
	message?: string;
	/** "card" indents the message like a card's content. */
	wrapFor?: "card" | "default";
	children?: ReactNode;
	/** Focuses the wrapped field, when a failed save scrolls to it. */
	focus?: () => void;
}

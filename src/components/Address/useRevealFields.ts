import { type RefObject, useEffect, useRef } from "react";
import { Keyboard, type ViewInstance } from "react-native";
import type { FormScrollView } from "@/tessaline";

interface RevealOptions {
	showAllFields: boolean;
	toggleAdditionalFields?: (isShown: boolean) => void;
	scrollRef?: RefObject<FormScrollView | null>;
	topOfFormRef?: RefObject<ViewInstance | null>;
}

/**
 * Shows the fields below the street, and then scrolls the street to the top, so that the suggestions fit above the
 * keyboard. That is possible only once the other fields and the keyboard are shown.
 */
export function useRevealFields({
	showAllFields,
	toggleAdditionalFields,
	scrollRef,
	topOfFormRef,
}: RevealOptions) {
	const streetRef = useRef<ViewInstance>(null);
	const isRevealing = useRef(false);

	const revealFields = () => {
		if (showAllFields) return;
		isRevealing.current = true;
		toggleAdditionalFields?.(true);
	};

	useEffect(() => {
		const topOfForm = topOfFormRef?.current;
		if (!showAllFields || !isRevealing.current || !topOfForm) return;
		isRevealing.current = false;
		const scrollToStreet = () =>
			streetRef.current?.measureLayout(topOfForm, (_, y) =>
				scrollRef?.current?.scrollToPosition(0, y, true),
			);
		scrollToStreet();
		const keyboardListener = Keyboard.addListener("keyboardDidShow", () => {
			keyboardListener.remove();
			scrollToStreet();
		});
		return () => keyboardListener.remove();
	}, [showAllFields, topOfFormRef, scrollRef]);

	return { streetRef, revealFields };
}

import {
	type ComponentType,
	isValidElement,
	type ReactElement,
	useLayoutEffect,
	useState,
	useSyncExternalStore,
} from "react";
import { createListeners } from "@/utils/listeners";

export type Slot = ReactElement | ComponentType;

const draw = (slot: Slot) => {
	if (isValidElement(slot)) return slot;
	const Component = slot as ComponentType;
	return <Component />;
};

function createSlot() {
	let shown: Slot | undefined;
	const { listen, tell } = createListeners();
	function Content() {
		const content = useSyncExternalStore(listen, () => shown);
		return content ? draw(content) : null;
	}
	return {
		fill(content?: Slot) {
			if (content === shown) return;
			shown = content;
			tell();
		},
		drawContent: () => <Content />,
	};
}

/**
 * Draws a part of the header, for the screen's options: the same function for as long as the screen
 * stands. New content draws that part anew, and not every header of the stack.
 */
export function useHeaderSlot(content?: Slot): () => ReactElement {
	const [slot] = useState(createSlot);
	useLayoutEffect(() => slot.fill(content));
	return slot.drawContent;
}

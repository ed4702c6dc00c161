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

const renderSlot = (slot: Slot) => {
	if (isValidElement(slot)) return slot;
	const Component = slot as ComponentType;
	return <Component />;
};

function createSlot() {
	let currentContent: Slot | undefined;
	const { subscribe, notify } = createListeners();
	function Content() {
		const content = useSyncExternalStore(subscribe, () => currentContent);
		return content ? renderSlot(content) : null;
	}
	return {
		fill(content?: Slot) {
			if (content === currentContent) return;
			currentContent = content;
			notify();
		},
		renderContent: () => <Content />,
	};
}

/**
 * Returns a function that renders a part of the header, for the screen's options. The function is stable: new
 * content rerenders only that part, and not every header of the stack.
 */
export function useHeaderSlot(content?: Slot): () => ReactElement {
	const [slot] = useState(createSlot);
	useLayoutEffect(() => slot.fill(content));
	return slot.renderContent;
}

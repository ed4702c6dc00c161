import type { PropsWithChildren, Ref } from "react";
import type { StyleProp, ViewInstance, ViewStyle } from "react-native";

export interface KeyboardScrollViewHandle {
	scrollToPosition: (x: number, y: number, animated?: boolean) => void;
	scrollToEnd: (animated?: boolean) => void;
	/** The view through which the content is seen. */
	getFrame: () => ViewInstance | null;
	/** The view to which positions within the content are relative. */
	getContent: () => ViewInstance | null;
}

interface KeyboardScrollViewProps {
	ref?: Ref<KeyboardScrollViewHandle>;
	style?: StyleProp<ViewStyle>;
	contentContainerStyle?: StyleProp<ViewStyle>;
	/** If false, the content keeps its scroll position when the keyboard closes. */
	scrollsBackAfterTyping?: boolean;
}

export type KeyboardScrollViewComponent = (
	props: PropsWithChildren<KeyboardScrollViewProps>,
) => React.ReactNode;

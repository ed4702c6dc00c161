import type { PropsWithChildren, Ref } from "react";
import type { StyleProp, View, ViewStyle } from "react-native";

export interface KeyboardScrollViewHandle {
	scrollToPosition: (x: number, y: number, animated?: boolean) => void;
	scrollToEnd: (animated?: boolean) => void;
	/** What positions inside the content are measured against. */
	getContent: () => View | null;
}

interface KeyboardScrollViewProps {
	ref?: Ref<KeyboardScrollViewHandle>;
	style?: StyleProp<ViewStyle>;
	contentContainerStyle?: StyleProp<ViewStyle>;
	/** False leaves the content where it is when the keyboard closes. */
	returnsAfterTyping?: boolean;
	testID?: string;
}

export type KeyboardScrollViewComponent = (
	props: PropsWithChildren<KeyboardScrollViewProps>,
) => React.ReactNode;

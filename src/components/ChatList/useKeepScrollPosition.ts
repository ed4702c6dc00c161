import type { RefObject } from "react";
import type { FlatList } from "react-native";

/** Phones keep the scroll position natively. */
export const useKeepScrollPosition = <Message>(
	_list: RefObject<FlatList<Message> | null>,
	_isEndFixed: boolean,
): void => undefined;

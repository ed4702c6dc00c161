import type { RefObject } from "react";
import type { FlatList } from "react-native";

/** Phones keep the scroll position natively. */
export const useKeepScrollPosition = (
	_list: RefObject<FlatList | null>,
	_isEndFixed: boolean,
): void => undefined;

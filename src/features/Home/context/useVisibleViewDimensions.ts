import { useWindowDimensions } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useBottomTabsTotalHeight } from "@/components/BottomTabs";

const HEADER_HEIGHT = 56;

/** What lies between the header and the tab bar. */
export function useVisibleViewDimensions(): { height: number; width: number } {
	const { height, width } = useWindowDimensions();
	const { top } = useSafeAreaInsets();
	return { height: height - top - HEADER_HEIGHT - useBottomTabsTotalHeight(), width };
}

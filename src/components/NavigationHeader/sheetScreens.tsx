import { createContext, type PropsWithChildren, useContext, useMemo } from "react";
import { Platform, StatusBar, StyleSheet, View } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { groupsOfRoute, type RouteName } from "@/navigation/routes";
import { useSideInsets } from "@/tessaline";

interface Stack {
	getState(): { routes: readonly { key: string; name: string }[] };
}

const isModal = (name: string) =>
	groupsOfRoute[name as RouteName]?.some((group) => group.endsWith("Modal")) ?? false;

/** iPhones show a stack's modal screens as sheets, and also any screen above them. */
function beginsSheet(stack: Stack, routeKey: string): boolean {
	if (Platform.OS !== "ios") return false;
	const { routes } = stack.getState();
	const index = routes.findIndex(({ key }) => key === routeKey);
	return index > 0 && routes.slice(0, index + 1).some(({ name }) => isModal(name));
}

const SheetContext = createContext(false);

/** Whether the component is on such a sheet. */
export const useIsOnSheet = (): boolean => useContext(SheetContext);

/** The same for a screen's header, which the stack renders outside the screen. */
export const useIsHeaderOnSheet = (stack: Stack, routeKey: string): boolean =>
	useIsOnSheet() || beginsSheet(stack, routeKey);

/**
 * The side margins of a screen or its header. In landscape, an iPhone's sheet covers the whole window, which is
 * wider than the screens. Screens nested in the sheet need no further margins.
 */
export function useSheetSides(isOnSheet: boolean) {
	const { left, right } = useSideInsets();
	const isNested = useIsOnSheet();
	return isOnSheet && !isNested ? { paddingLeft: left, paddingRight: right } : undefined;
}

/** Around a screen. A sheet starts below the phone's status bar, which gets a black background. */
export function SheetScreen({
	stack,
	routeKey,
	children,
}: PropsWithChildren<{ stack: Stack; routeKey: string }>) {
	const isOnSheet = useIsHeaderOnSheet(stack, routeKey);
	const sides = useSheetSides(isOnSheet);
	const insets = useContext(SafeAreaInsetsContext);
	const contentInsets = useMemo(
		() => (isOnSheet && insets ? { ...insets, top: 0 } : insets),
		[isOnSheet, insets],
	);
	return (
		<SheetContext value={isOnSheet}>
			<SafeAreaInsetsContext value={contentInsets}>
				{isOnSheet ? <StatusBar barStyle="light-content" /> : null}
				{sides ? <View style={[styles.screen, sides]}>{children}</View> : children}
			</SafeAreaInsetsContext>
		</SheetContext>
	);
}

const styles = StyleSheet.create({ screen: { flex: 1 } });

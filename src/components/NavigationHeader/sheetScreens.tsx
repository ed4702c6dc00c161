import { createContext, type PropsWithChildren, useContext, useMemo } from "react";
import { Platform, StatusBar } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { type RouteName, routePlaces } from "@/navigation/routes";

interface Stack {
	getState(): { routes: readonly { key: string; name: string }[] };
}

const isModal = (name: string) =>
	routePlaces[name as RouteName]?.some((place) => place.endsWith("Modal")) ?? false;

/** An iPhone shows the modal screens of a stack as sheets, and so does it whatever opens over one of them. */
function beginsSheet(stack: Stack, screen: string): boolean {
	if (Platform.OS !== "ios") return false;
	const { routes } = stack.getState();
	const at = routes.findIndex(({ key }) => key === screen);
	return at > 0 && routes.slice(0, at + 1).some(({ name }) => isModal(name));
}

const SheetContext = createContext(false);

/** Whether what is drawn here lies on such a sheet. */
export const useIsOnSheet = (): boolean => useContext(SheetContext);

/** The same for a screen's header, which its stack draws outside the screen. */
export const useIsHeaderOnSheet = (stack: Stack, screen: string): boolean =>
	useIsOnSheet() || beginsSheet(stack, screen);

/** Around a screen: a sheet begins below the phone's upper bar, and leaves that on black. */
export function SheetScreen({
	stack,
	screen,
	children,
}: PropsWithChildren<{ stack: Stack; screen: string }>) {
	const isOnSheet = useIsHeaderOnSheet(stack, screen);
	const insets = useContext(SafeAreaInsetsContext);
	const left = useMemo(
		() => (isOnSheet && insets ? { ...insets, top: 0 } : insets),
		[isOnSheet, insets],
	);
	return (
		<SheetContext value={isOnSheet}>
			<SafeAreaInsetsContext value={left}>
				{isOnSheet ? <StatusBar barStyle="light-content" /> : null}
				{children}
			</SafeAreaInsetsContext>
		</SheetContext>
	);
}

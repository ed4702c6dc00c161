import {
	createContext,
	type PropsWithChildren,
	useCallback,
	useContext,
	useEffect,
	useLayoutEffect,
	useState,
} from "react";
import { Platform, StyleSheet, View } from "react-native";
import { FullWindowOverlay } from "react-native-screens";
import { Portal as Teleport, PortalProvider as TeleportProvider } from "react-native-teleport";
import type { PortalProps } from "./Portal.types";
import { runAfterKeyboardCloses } from "./runAfterKeyboardCloses";
import { useFrame } from "./safeArea";

const styles = StyleSheet.create({
	app: { flex: 1 },
	layer: { position: "absolute", top: 0, left: 0 },
});

type ShowAppAgain = () => void;

/** Hides the app from Android's screen reader until the returned function is called. */
const HideAppContext = createContext((): ShowAppAgain => () => undefined);

function AndroidProvider({ children }: PropsWithChildren) {
	const [coverCount, setCoverCount] = useState(0);
	const hideApp = useCallback(() => {
		setCoverCount((count) => count + 1);
		return () => setCoverCount((count) => count - 1);
	}, []);
	return (
		<HideAppContext value={hideApp}>
			<TeleportProvider>
				<View
					// Otherwise Android would remove this view between sheets, and reattach all screens each time.
					collapsable={false}
					style={styles.app}
					importantForAccessibility={coverCount > 0 ? "no-hide-descendants" : "auto"}
				>
					{children}
				</View>
			</TeleportProvider>
		</HideAppContext>
	);
}

/** Wraps the whole app. Portals render above it. */
export const PortalProvider = ({ children }: PropsWithChildren) =>
	Platform.OS === "android" ? <AndroidProvider>{children}</AndroidProvider> : children;

/**
 * Renders its children above the whole screen, from anywhere. They keep their theme, form and navigation. On iOS,
 * native modal screens are above the app's root, so this uses the window's own layer.
 *
 * Whatever covers the app first closes the keyboard, which would be above it. On Android it also has to wait until the
 * keyboard is gone: React Native measures the children where their parent is, and isn't told when the keyboard moves it.
 */
export function Portal({ onTop = false, children }: PortalProps) {
	const { width, height } = useFrame();
	const hideApp = useContext(HideAppContext);
	useEffect(() => (onTop ? undefined : hideApp()), [onTop, hideApp]);
	const [isKeyboardClosed, setIsKeyboardClosed] = useState(onTop);
	useLayoutEffect(() => {
		if (!isKeyboardClosed) runAfterKeyboardCloses(() => setIsKeyboardClosed(true));
	}, [isKeyboardClosed]);
	if (!isKeyboardClosed) return null;

	const layer = (
		<View pointerEvents="box-none" style={[styles.layer, { width, height }]}>
			{children}
		</View>
	);
	return Platform.OS === "ios" ? (
		<FullWindowOverlay unstable_accessibilityContainerViewIsModal={!onTop}>
			{layer}
		</FullWindowOverlay>
	) : (
		<Teleport hostName="root">{layer}</Teleport>
	);
}

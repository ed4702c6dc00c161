import {
	createContext,
	type PropsWithChildren,
	useCallback,
	useContext,
	useEffect,
	useState,
} from "react";
import { Platform, StyleSheet, View } from "react-native";
import { FullWindowOverlay } from "react-native-screens";
import { PortalProvider as Host, Portal as Teleport } from "react-native-teleport";
import type { PortalProps } from "./Portal.types";
import { useFrame } from "./safeArea";

const styles = StyleSheet.create({
	app: { flex: 1 },
	layer: { position: "absolute", top: 0, left: 0 },
});

/** Takes the app away from Android's screen reader, until the answer is called. */
const CoverContext = createContext<() => () => void>(() => () => undefined);

function AndroidProvider({ children }: PropsWithChildren) {
	const [covers, setCovers] = useState(0);
	const cover = useCallback(() => {
		setCovers((count) => count + 1);
		return () => setCovers((count) => count - 1);
	}, []);
	return (
		<CoverContext value={cover}>
			<Host>
				<View
					// Otherwise it would only stand while it covers, and all screens leave the window and return with each sheet.
					collapsable={false}
					style={styles.app}
					importantForAccessibility={covers > 0 ? "no-hide-descendants" : "auto"}
				>
					{children}
				</View>
			</Host>
		</CoverContext>
	);
}

/** Stands once around the app: what portals hold is drawn over it. */
export const PortalProvider = ({ children }: PropsWithChildren) =>
	Platform.OS === "android" ? <AndroidProvider>{children}</AndroidProvider> : children;

/**
 * Draws its children over the whole screen, wherever it stands; they keep their theme, form and
 * navigation. On iOS a native modal screen lies above the app's root, so the layer there is the window's.
 */
export function Portal({ onTop = false, children }: PortalProps) {
	const { width, height } = useFrame();
	const cover = useContext(CoverContext);
	useEffect(() => (onTop ? undefined : cover()), [onTop, cover]);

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

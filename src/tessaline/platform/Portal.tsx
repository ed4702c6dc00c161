import type { PropsWithChildren } from "react";
import { Platform, StyleSheet, View } from "react-native";
import { FullWindowOverlay } from "react-native-screens";
import { PortalProvider as Host, Portal as Teleport } from "react-native-teleport";
import type { PortalProps } from "./Portal.types";
import { useFrame } from "./safeArea";

const styles = StyleSheet.create({ layer: { position: "absolute", top: 0, left: 0 } });

/** Stands once around the app: what portals hold is drawn over it. */
export const PortalProvider = ({ children }: PropsWithChildren) =>
	Platform.OS === "ios" ? children : <Host>{children}</Host>;

/**
 * Draws its children over the whole screen, wherever it stands; they keep their theme, form and
 * navigation. On iOS a native modal screen lies above the app's root, so the layer there is the window's.
 */
export function Portal({ children }: PortalProps) {
	const { width, height } = useFrame();
	const layer = (
		<View pointerEvents="box-none" style={[styles.layer, { width, height }]}>
			{children}
		</View>
	);
	return Platform.OS === "ios" ? (
		<FullWindowOverlay>{layer}</FullWindowOverlay>
	) : (
		<Teleport hostName="root">{layer}</Teleport>
	);
}

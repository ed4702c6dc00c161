import { type ReactNode, useRef } from "react";
import { useIntl } from "react-intl";
import { Image, StyleSheet, View, type ViewInstance } from "react-native";
import { IconButton, Portal, tokens, useFrontLayer, useWindowTop } from "@/tessaline";
import { messages } from "./messages";

interface LightBoxProps {
	url: string;
	accessibilityLabel: string;
	onClose: () => void;
}

/** A picture in full screen. */
export const LightBox = (props: LightBoxProps): ReactNode => (
	<Portal>
		<Layer {...props} />
	</Portal>
);

function Layer({ url, accessibilityLabel, onClose }: LightBoxProps) {
	const { formatMessage } = useIntl();
	const top = useWindowTop();
	const layer = useRef<ViewInstance>(null);
	useFrontLayer(layer, onClose);
	return (
		<View ref={layer} style={styles.layer}>
			<Image
				source={{ uri: url }}
				resizeMode="contain"
				// A received photo may be too large for Android's memory.
				resizeMethod="resize"
				accessibilityLabel={accessibilityLabel}
				style={styles.picture}
			/>
			<View style={[styles.header, { top }]}>
				<IconButton
					name="cross"
					customColor={tokens["color-base-white"]}
					accessibilityLabel={formatMessage(messages.closeImage)}
					onPress={onClose}
				/>
			</View>
		</View>
	);
}

const styles = StyleSheet.create({
	layer: {
		...StyleSheet.absoluteFill,
		pointerEvents: "auto",
		backgroundColor: "black",
	},
	picture: { flex: 1 },
	header: { position: "absolute", right: tokens["space-smaller"] },
});

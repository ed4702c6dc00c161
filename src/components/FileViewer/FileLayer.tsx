import { useRef, useState } from "react";
import { useIntl } from "react-intl";
import { StatusBar, StyleSheet, View, type ViewInstance } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { FilePage } from "@/platform/filePage";
import type { ViewedFile } from "@/platform/files";
import { Banner, buildThemedStyles, Heading, IconButton, Portal, useModalLayer } from "@/tessaline";
import { messages } from "./messages";

interface FileLayerProps {
	file: ViewedFile;
	onClose: () => void;
}

export const FileLayer = (props: FileLayerProps) => (
	<Portal>
		<Layer {...props} />
	</Portal>
);

function Layer({ file, onClose }: FileLayerProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { top, bottom } = useSafeAreaInsets();
	const layerRef = useRef<ViewInstance>(null);
	useModalLayer(layerRef, onClose);
	const [hasFailed, setHasFailed] = useState(false);
	return (
		<View ref={layerRef} style={[styles.layer, { paddingTop: top, paddingBottom: bottom }]}>
			<StatusBar barStyle="dark-content" />
			<View style={styles.header}>
				<IconButton
					name="cross"
					accessibilityLabel={formatMessage(messages.close)}
					onPress={onClose}
				/>
				<Heading level="subtitle">{formatMessage(messages.title)}</Heading>
			</View>
			{hasFailed ? (
				<Banner type="error">{formatMessage(messages.unreadable)}</Banner>
			) : (
				<FilePage {...file} onError={() => setHasFailed(true)} style={styles.page} />
			)}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	layer: {
		...StyleSheet.absoluteFill,
		pointerEvents: "auto",
		backgroundColor: tokens["color-surface"],
	},
	header: {
		flexDirection: "row",
		alignItems: "center",
		gap: tokens["space-small"],
		height: 56,
		paddingHorizontal: tokens["space-smaller"],
	},
	page: { flex: 1 },
}));

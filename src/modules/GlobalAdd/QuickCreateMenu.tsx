import { useRef, useState } from "react";
import { useIntl } from "react-intl";
import { Animated, Pressable, StyleSheet, View, type ViewInstance } from "react-native";
import { isDoubleTap } from "@/navigation/routes";
import { buildThemedStyles, Portal, useModalLayer } from "@/tessaline";
import { AddButton } from "./AddButton";
import { useGlide } from "./animation";
import { useGlobalAdd } from "./GlobalAddProvider";
import { messages } from "./messages";
import { QuickCreate } from "./QuickCreate";
import { usePositionStyles } from "./usePositionStyles";
import { usePrefetchForms } from "./usePrefetchForms";
import { useQuickCreateItems } from "./useQuickCreateItems";

interface QuickCreateMenuProps {
	numberOfBottomTabs: number;
}

/** The menu for creating records, above a white overlay. Not a native modal, since forms open while it closes. */
export const QuickCreateMenu = (props: QuickCreateMenuProps) => (
	<Portal>
		<Layer {...props} />
	</Portal>
);

function Layer({ numberOfBottomTabs }: QuickCreateMenuProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { setGlobalAddOpen } = useGlobalAdd();
	const items = useQuickCreateItems();
	usePrefetchForms();
	// Fixed, so that a toast that disappears moves nothing under the finger.
	const [place] = useState(usePositionStyles(numberOfBottomTabs));
	const layer = useRef<ViewInstance>(null);
	const [isClosing, setIsClosing] = useState(false);

	const close = () => setGlobalAddOpen(false);
	useModalLayer(layer, () => setIsClosing(true));
	const opacity = useGlide(0, isClosing ? 0 : 0.95, undefined, () => isClosing && close());
	return (
		<View
			ref={layer}
			style={styles.layer}
			accessibilityLabel={formatMessage(messages.modalContentAccessibilityLabel)}
			accessibilityViewIsModal
		>
			<Pressable
				role="button"
				accessibilityLabel={formatMessage(messages.overlayAccessibilityLabel)}
				style={StyleSheet.absoluteFill}
				// The second half of a double tap on the "+" doesn't close it again.
				onPress={() => isDoubleTap() || setIsClosing(true)}
			>
				<Animated.View style={[styles.overlay, { opacity }]} />
			</Pressable>
			<View pointerEvents="box-none" style={place}>
				{items.map(({ onChoose, ...item }, index) => (
					<QuickCreate
						key={item.title}
						{...item}
						itemPosition={items.length - 1 - index}
						visible={!isClosing}
						onPress={() => {
							close();
							onChoose();
						}}
					/>
				))}
			</View>
			<View pointerEvents="none" aria-hidden style={place}>
				<AddButton open={!isClosing} />
			</View>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	layer: { ...StyleSheet.absoluteFill, pointerEvents: "auto" },
	overlay: { ...StyleSheet.absoluteFill, backgroundColor: tokens["color-surface"] },
}));

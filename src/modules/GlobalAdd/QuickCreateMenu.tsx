import { useRef, useState } from "react";
import { useIntl } from "react-intl";
import { Animated, Pressable, StyleSheet, View, type ViewInstance } from "react-native";
import { isDoubleTap } from "@/navigation/routes";
import { buildThemedStyles, Portal, useModalLayer } from "@/tessaline";
import { AddButton } from "./AddButton";
import { useGlobalAdd } from "./GlobalAddProvider";
import { messages } from "./messages";
import { QuickCreate } from "./QuickCreate";
import { useAnimatedNumber } from "./useAnimatedNumber";
import { usePositionStyles } from "./usePositionStyles";
import { usePrefetchForms } from "./usePrefetchForms";
import { useQuickCreateItems } from "./useQuickCreateItems";

interface QuickCreateMenuProps {
	numberOfBottomTabs: number;
}

/** The menu for creating records, above a white overlay. Not a native modal, since forms open while it closes. */
export const QuickCreateMenu = (props: QuickCreateMenuProps) => (
	<Portal>
		<MenuLayer {...props} />
	</Portal>
);

function MenuLayer({ numberOfBottomTabs }: QuickCreateMenuProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { setGlobalAddOpen } = useGlobalAdd();
	const items = useQuickCreateItems();
	usePrefetchForms();
	// Fixed, so that a toast that disappears moves nothing under the finger.
	const [positionStyles] = useState(usePositionStyles(numberOfBottomTabs));
	const layerRef = useRef<ViewInstance>(null);
	const [isClosing, setIsClosing] = useState(false);

	const closeMenu = () => setGlobalAddOpen(false);
	useModalLayer(layerRef, () => setIsClosing(true));
	const opacity = useAnimatedNumber(isClosing ? 0 : 0.95, {
		from: 0,
		onEnd: () => {
			if (isClosing) closeMenu();
		},
	});
	return (
		<View
			ref={layerRef}
			style={styles.layer}
			accessibilityLabel={formatMessage(messages.modalContentAccessibilityLabel)}
			accessibilityViewIsModal
		>
			<Pressable
				role="button"
				accessibilityLabel={formatMessage(messages.overlayAccessibilityLabel)}
				style={StyleSheet.absoluteFill}
				onPress={() => {
					// The second half of a double tap on the "+" doesn't close it again.
					if (!isDoubleTap()) setIsClosing(true);
				}}
			>
				<Animated.View style={[styles.overlay, { opacity }]} />
			</Pressable>
			<View pointerEvents="box-none" style={positionStyles}>
				{items.map(({ onChoose, ...item }, index) => (
					<QuickCreate
						key={item.title}
						{...item}
						itemPosition={items.length - 1 - index}
						visible={!isClosing}
						onPress={() => {
							closeMenu();
							onChoose();
						}}
					/>
				))}
			</View>
			<View pointerEvents="none" aria-hidden style={positionStyles}>
				<AddButton open={!isClosing} />
			</View>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	layer: { ...StyleSheet.absoluteFill, pointerEvents: "auto" },
	overlay: { ...StyleSheet.absoluteFill, backgroundColor: tokens["color-surface"] },
}));

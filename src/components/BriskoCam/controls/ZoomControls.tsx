/*
 * Draws a strip of round buttons for a camera's zoom steps. The steps and the active one are
 * worked out from the limits and the current zoom on each render, so the strip holds no state, and
 * a pinch moves the highlight as well. A press only reports the wanted zoom to the parent.
 */
import { useIntl } from "react-intl";
import { View } from "react-native";
import type { DeviceOrientation } from "@/platform/camera";
import { buildThemedStyles, PressableRow, Text } from "@/tessaline";
import { messages } from "../messages";
import { rotation } from "./rotation";
import { activeBubble, getZoomButtons, type ZoomLimits, zoomLabel } from "./zoom";

/**
 * An inactive button is drawn at 28 but reacts to touches as if it were 40: the hit slop adds (40
 * - 28) / 2 = 6 on each side.
 */
const zoomButtonSize = 28;
const activeZoomButtonSize = 40;

interface ZoomControlsProps {
	zoom: number;
	limits: ZoomLimits;
	deviceOrientation: DeviceOrientation;
	/**
	 * Gets the device's own zoom value, not the factor on the label.
	 */
	onZoom: (zoom: number) => void;
}

export function ZoomControls({ zoom, limits, deviceOrientation, onZoom }: ZoomControlsProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const zoomButtons = getZoomButtons(limits);
	const activeButtonName = activeBubble(zoom, limits);
	// The list is empty for a camera that can't zoom, so no empty strip is drawn.
	if (!zoomButtons.length) return null;
	return (
		<View style={styles.strip}>
			{zoomButtons.map((button) => {
				const isActive = button.name === activeButtonName;
				// Labels are relative to the neutral zoom. With neutral 2, the lowest button at
				// zoom 1 reads ".5"; if it is active at zoom 1.5, it follows the current zoom and
				// reads ".8".
				const factor = zoomLabel((isActive ? zoom : button.zoom) / limits.neutralZoom);
				return (
					<View key={button.name} style={styles.place}>
						<PressableRow
							accessibilityLabel={formatMessage(messages.zoom, { factor })}
							accessibilityState={{ selected: isActive }}
							hitSlop={(activeZoomButtonSize - zoomButtonSize) / 2}
							onPress={() => onZoom(button.zoom)}
							style={[styles.button, isActive && styles.active, rotation(deviceOrientation)]}
						>
							<Text
								level="textSupporting"
								allowFontScaling={false}
								{...(isActive && { variation: "interactive", emphasis: "strong" })}
							>
								{isActive ? `${factor}×` : factor}
							</Text>
						</PressableRow>
					</View>
				);
			})}
		</View>
	);
}

/**
 * Each `place` has the size of the active button, so the strip keeps its width and the buttons
 * stay put when another one becomes active.
 */
const useStyles = buildThemedStyles((tokens) => ({
	strip: {
		position: "absolute",
		bottom: tokens["space-small"],
		alignSelf: "center",
		flexDirection: "row",
		gap: tokens["space-slim"],
		paddingHorizontal: tokens["space-slim"],
		paddingVertical: tokens["space-small"],
		borderRadius: tokens["radius-circle"],
		backgroundColor: tokens["color-overlay"],
	},
	place: {
		width: activeZoomButtonSize,
		height: activeZoomButtonSize,
		alignItems: "center",
		justifyContent: "center",
	},
	button: {
		width: zoomButtonSize,
		height: zoomButtonSize,
		alignItems: "center",
		justifyContent: "center",
		borderRadius: tokens["radius-circle"],
		backgroundColor: tokens["color-surface"],
	},
	active: {
		width: activeZoomButtonSize,
		height: activeZoomButtonSize,
		backgroundColor: tokens["color-surface--background"],
	},
}));

/** The height of the zoom controls: other controls are placed above it. */
export const zoomControlsContainerHeight = (small: number, slim: number): number =>
	2 * small + activeZoomButtonSize + slim;

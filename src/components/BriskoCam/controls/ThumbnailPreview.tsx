/*
 * Shows the latest photos as a pile that can be pressed, with a count on its corner. Without
 * photos, it shows a disabled placeholder instead. The whole area, badge included, turns with the
 * phone.
 */
import { useIntl } from "react-intl";
import { Image, View } from "react-native";
import type { DeviceOrientation } from "@/platform/camera";
import { buildThemedStyles, Icon, PressableRow, Text } from "@/tessaline";
import { messages } from "../messages";
import type { PhotoAsset } from "../types";
import { rotation } from "./rotation";

interface ThumbnailPreviewProps {
	/** Newest first. */
	capturedPhotos: readonly PhotoAsset[];
	/**
	 * The badge names the limit only if it is above 1: three photos with a limit of 10 read
	 * "3/10", but with the default limit just "3".
	 */
	maxLimit?: number;
	deviceOrientation?: DeviceOrientation;
	onPress: () => void;
}

/** The positions of the photos below the top one. */
const pileStyles = [
	{},
	{ transform: [{ translateY: 10 }, { translateX: 6 }, { rotate: "-5deg" }] },
	{ transform: [{ translateY: 10 }, { translateX: 3 }, { rotate: "-1deg" }] },
];

/** The photos taken so far, as a small pile. */
export function ThumbnailPreview({
	capturedPhotos,
	maxLimit = 1,
	deviceOrientation,
	onPress,
}: ThumbnailPreviewProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	// Counts all photos, while the pile draws no more than `pileStyles` has entries. With five
	// photos, the badge says 5 but only the newest three are drawn.
	const count = capturedPhotos.length;
	return (
		<PressableRow
			accessibilityLabel={formatMessage(messages.photos, { count })}
			testID="brisko-cam-photos"
			disabled={count === 0}
			onPress={onPress}
			style={[styles.area, rotation(deviceOrientation)]}
		>
			{count === 0 ? (
				<View style={[styles.photo, styles.placeholder]}>
					<Icon name="image" size="large" color="disabled" />
				</View>
			) : null}
			{capturedPhotos.slice(0, pileStyles.length).map(({ uri, thumbnailUri = uri }, index) => (
				<Image
					key={uri}
					source={{ uri: thumbnailUri }}
					style={[styles.photo, pileStyles[index], { zIndex: pileStyles.length - index }]}
				/>
			))}
			{count > 0 ? (
				<View style={styles.badge}>
					<Text level="textSupporting" reverseTheme allowFontScaling={false}>
						{maxLimit > 1 ? `${count}/${maxLimit}` : count}
					</Text>
				</View>
			) : null}
		</PressableRow>
	);
}

/**
 * The photos overlap through absolute positions, and `zIndex` orders them: the newest gets 3, the
 * next ones 2 and 1, and the badge 4, so that it stays on top. A longer `pileStyles` raises the
 * badge along with the photos.
 */
const useStyles = buildThemedStyles((tokens) => ({
	area: { width: 50 + tokens["space-base"], height: 50 + tokens["space-base"] },
	photo: {
		position: "absolute",
		top: 8,
		width: 48,
		height: 48,
		borderRadius: tokens["radius-base"],
	},
	placeholder: {
		alignItems: "center",
		justifyContent: "center",
		backgroundColor: tokens["color-disabled--secondary"],
	},
	badge: {
		position: "absolute",
		top: 0,
		right: 0,
		zIndex: pileStyles.length + 1,
		paddingHorizontal: tokens["space-smaller"],
		borderRadius: tokens["radius-circle"],
		backgroundColor: tokens["color-surface--reverse"],
	},
}));

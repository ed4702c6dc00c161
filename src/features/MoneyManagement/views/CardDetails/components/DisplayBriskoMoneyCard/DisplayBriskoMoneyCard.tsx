/*
 * Sizes a drawing of the card to the window and puts its details on top. CardInfo positions itself
 * absolutely within the inner view, so that view must have the same size as the drawing.
 */
import { View } from "react-native";
import { buildThemedStyles, tokens, useFreeSpace } from "@/tessaline";
import { BriskoMoneyCardIcon } from "../../../../components/drawings";
import { CardInfo, type CardInfoProps } from "./CardInfo";

const MAX_CARD_WIDTH_PX = 400;
const CARD_ASPECT_RATIO = 1.6;
/** In wider windows, the card stands at the left edge instead of in the middle. */
const WIDE_WINDOW_PX = 500;

type DisplayBriskoMoneyCardProps = Omit<CardInfoProps, "cardStatus"> & {
	cardItemStatus: CardInfoProps["cardStatus"];
};

/** A picture of the card with its details. */
export function DisplayBriskoMoneyCard({ cardItemStatus, ...card }: DisplayBriskoMoneyCardProps) {
	const styles = useStyles();
	const { width: windowWidth } = useFreeSpace();
	// The padding on both sides is taken off first. With a base space of 16, a window of 360 gives
	// 360 - 32 = 328, and a height of 328 / 1.6 = 205; the largest card is 400 by 250.
	const width = Math.min(MAX_CARD_WIDTH_PX, windowWidth - 2 * tokens["space-base"]);
	const height = width / CARD_ASPECT_RATIO;
	return (
		<View style={[styles.row, windowWidth > WIDE_WINDOW_PX && styles.wideRow]}>
			<View style={{ width, height }}>
				<BriskoMoneyCardIcon width={width} height={height} />
				<CardInfo {...card} cardStatus={cardItemStatus} />
			</View>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	row: {
		alignItems: "center",
		padding: tokens["space-base"],
		backgroundColor: tokens["color-surface"],
	},
	wideRow: { alignItems: "stretch" },
}));

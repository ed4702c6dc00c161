import { useState } from "react";
import { useIntl } from "react-intl";
import { Platform, type TextLayoutEvent, View } from "react-native";
import { getLocale } from "@/hooks/useAccountFormats";
import { buildThemedStyles, Heading, Icon, PressableRow, Text } from "@/tessaline";
import { timeSince } from "@/utils/format";
import type { Review } from "../sectionContent";
import { messages } from "./messages";

const MAX_COLLAPSED_LINES = 4;
const starIndexes = [0, 1, 2, 3, 4];
const FILLED_STAR_COLOR = "#EFA657";
const EMPTY_STAR_COLOR = "#FDEFDE";
/** On phones the layout event of a truncated text reports only the visible lines, so a hidden copy is measured. */
const needsHiddenCopy = Platform.OS !== "web";

/** One review with its author, rating, date and text. A long text can be expanded. */
export function QuoteReview({ review }: { review: Review }) {
	const styles = useStyles();
	const { formatMessage, locale } = useIntl();
	const [isExpanded, setIsExpanded] = useState(false);
	const [isLong, setIsLong] = useState(false);
	const { reviewer, comment, updatedAt } = review;
	const rating = review.rating ?? 0;

	function checkLength({ nativeEvent }: TextLayoutEvent) {
		if (nativeEvent.lines.length > MAX_COLLAPSED_LINES) setIsLong(true);
	}

	return (
		<View style={styles.review}>
			{reviewer?.displayName ? (
				<Heading level="subHeading" maxLines="single">
					{reviewer.displayName}
				</Heading>
			) : null}
			<View style={styles.ratingAndDate}>
				<View
					accessible
					accessibilityRole="image"
					accessibilityLabel={formatMessage(messages.rating, { rating })}
					style={styles.stars}
				>
					{starIndexes.map((index) => (
						<Icon
							key={index}
							name="starFill"
							size="small"
							customColor={index < rating ? FILLED_STAR_COLOR : EMPTY_STAR_COLOR}
						/>
					))}
				</View>
				{updatedAt ? (
					<Text level="textSupporting" variation="subdued">
						{timeSince(updatedAt, getLocale(locale))}
					</Text>
				) : null}
			</View>
			{comment ? (
				<View>
					<Text
						selectable={false}
						maxLines={isExpanded ? "unlimited" : MAX_COLLAPSED_LINES}
						onTextLayout={needsHiddenCopy ? undefined : checkLength}
					>
						{comment}
					</Text>
					{needsHiddenCopy ? (
						<View style={styles.hiddenCopy} pointerEvents="none">
							<Text hideFromScreenReader selectable={false} onTextLayout={checkLength}>
								{comment}
							</Text>
						</View>
					) : null}
				</View>
			) : null}
			{isLong ? (
				<PressableRow onPress={() => setIsExpanded(!isExpanded)} style={styles.toggle}>
					<Text emphasis="strong" variation="interactive">
						{formatMessage(isExpanded ? messages.collapseComment : messages.expandComment)}
					</Text>
				</PressableRow>
			) : null}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	review: { gap: tokens["space-smaller"] },
	ratingAndDate: { flexDirection: "row", alignItems: "center", columnGap: tokens["space-small"] },
	stars: { flexDirection: "row" },
	hiddenCopy: {
		position: "absolute",
		left: 0,
		right: 0,
		height: 0,
		overflow: "hidden",
		opacity: 0,
	},
	toggle: { alignSelf: "flex-start", paddingVertical: tokens["space-small"] },
}));

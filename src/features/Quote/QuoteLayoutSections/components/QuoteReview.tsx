import { useState } from "react";
import { useIntl } from "react-intl";
import { Platform, type TextLayoutEvent, View } from "react-native";
import { getLocale } from "@/hooks/useAccountFormats";
import { buildThemedStyles, Heading, Icon, PressableRow, Text } from "@/tessaline";
import { timeSince } from "@/utils/format";
import type { Review } from "../sectionContent";
import { messages } from "./messages";

const LINES = 4;
const stars = [0, 1, 2, 3, 4];
/** On phones the layout event of a truncated text reports only the visible lines, so a hidden copy is measured. */
const countsOnlyShown = Platform.OS !== "web";

/** One review with its author, rating, date and text. A long text can be expanded. */
export function QuoteReview({ review }: { review: Review }) {
	const styles = useStyles();
	const { formatMessage, locale } = useIntl();
	const [isExpanded, setIsExpanded] = useState(false);
	const [isLong, setIsLong] = useState(false);
	const { reviewer, comment, updatedAt } = review;
	const rating = review.rating ?? 0;
	const countLines = ({ nativeEvent }: TextLayoutEvent) => {
		if (nativeEvent.lines.length > LINES) setIsLong(true);
	};
	return (
		<View style={styles.review}>
			{reviewer?.displayName ? (
				<Heading level="subHeading" maxLines="single">
					{reviewer.displayName}
				</Heading>
			) : null}
			<View style={styles.facts}>
				<View
					accessible
					accessibilityRole="image"
					accessibilityLabel={formatMessage(messages.rating, { rating })}
					style={styles.stars}
				>
					{stars.map((star) => (
						<Icon
							key={star}
							name="starFill"
							size="small"
							customColor={star < rating ? "#EFA657" : "#FDEFDE"}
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
						maxLines={isExpanded ? "unlimited" : LINES}
						onTextLayout={countsOnlyShown ? undefined : countLines}
					>
						{comment}
					</Text>
					{countsOnlyShown ? (
						<View style={styles.measure} pointerEvents="none">
							<Text hideFromScreenReader selectable={false} onTextLayout={countLines}>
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
	facts: { flexDirection: "row", alignItems: "center", columnGap: tokens["space-small"] },
	stars: { flexDirection: "row" },
	measure: { position: "absolute", left: 0, right: 0, height: 0, overflow: "hidden", opacity: 0 },
	toggle: { alignSelf: "flex-start", paddingVertical: tokens["space-small"] },
}));

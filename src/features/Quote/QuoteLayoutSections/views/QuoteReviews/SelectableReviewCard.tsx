import { useIntl } from "react-intl";
import { Pressable, View } from "react-native";
import { buildThemedStyles, Checkbox } from "@/tessaline";
import { QuoteReview } from "../../components/QuoteReview";
import type { Review } from "../../sectionContent";
import { messages } from "./messages";

interface SelectableReviewCardProps {
	review: Review;
	selected: boolean;
	onToggle: (id: string) => void;
	/** The maximum number of reviews is selected, so `onToggle` ignores this one. */
	disabled: boolean;
}

/** A review with a checkbox. A press anywhere on it toggles the checkbox. */
export function SelectableReviewCard({
	review,
	selected,
	onToggle,
	disabled,
}: SelectableReviewCardProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const name = review.reviewer?.displayName || formatMessage(messages.anonymous);
	const toggle = () => onToggle(review.id);
	return (
		<Pressable accessible={false} focusable={false} onPress={toggle} style={styles.row}>
			<View style={styles.checkbox}>
				<Checkbox
					checked={selected}
					disabled={disabled}
					onChange={toggle}
					accessibilityLabel={formatMessage(messages.reviewFrom, { name })}
				/>
			</View>
			<View style={styles.review}>
				<QuoteReview review={review} />
			</View>
		</Pressable>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	row: {
		flexDirection: "row",
		columnGap: tokens["space-slim"],
		paddingVertical: tokens["space-slim"],
		borderBottomWidth: tokens["border-base"],
		borderBottomColor: tokens["color-border"],
	},
	/** Aligns the checkbox with the side margin, without the space that the checkbox reserves for a label. */
	checkbox: { width: 32, marginLeft: -tokens["space-smaller"] },
	review: { flex: 1 },
}));

import { useState } from "react";
import { useIntl } from "react-intl";
import { ScrollView, View } from "react-native";
import { BottomBarLayout } from "@/components/BottomBarLayout";
import { ErrorBanner } from "@/components/LoadAndError";
import type { ParamsOf } from "@/navigation/routes";
import { useRefetchOnConnection } from "@/providers/NetInfo";
import {
	ActivityIndicator,
	Button,
	ButtonGroup,
	buildThemedStyles,
	FormErrorBanner,
	Text,
} from "@/tessaline";
import { idsOf, mergeListChanges } from "@/utils/mergeListChanges";
import { MAX_REVIEWS, reviewsHasContent } from "../../sectionContent";
import { useReviews } from "../../useReviews";
import { messages } from "./messages";
import { SelectableReviewCard } from "./SelectableReviewCard";
import { useReviewsSaving } from "./useReviewsSaving";

/**
 * The ids of the selected reviews. If the saved selection changes while the screen is open, the user's changes are applied
 * to the new one.
 */
function useSelectedReviews(savedIds: string[]) {
	const [selection, setSelection] = useState({ savedIds, selectedIds: savedIds });
	const selectedIds = mergeListChanges(savedIds, selection.savedIds, selection.selectedIds);
	const selectReviews = (ids: string[]) => setSelection({ savedIds, selectedIds: ids });

	function toggleReview(id: string) {
		if (selectedIds.includes(id)) {
			selectReviews(selectedIds.filter((selectedId) => selectedId !== id));
		} else if (selectedIds.length < MAX_REVIEWS) {
			selectReviews([...selectedIds, id]);
		}
	}

	return { selectedIds, toggleReview, deselectAll: () => selectReviews([]) };
}

/**
 * Chooses which of the business's reviews the client sees on the quote. Isn't a `Form`, which would ask before it closes
 * with an unsaved selection.
 */
export function ReviewsEdit(params: ParamsOf<"QuoteReviews">) {
	const { content } = params;
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { reviews, reviewsLoading, reviewsError, refetch } = useReviews();
	// A cached list may lack reviews that the quote already shows. Saving would remove them.
	const isListCurrent = !reviewsLoading && !reviewsError;
	const isListLoading = reviewsLoading && !reviewsError;
	useRefetchOnConnection(refetch);
	const { selectedIds, toggleReview, deselectAll } = useSelectedReviews(idsOf(content.reviews));
	const { saveReviews, removeSection, isChanging, bannerErrors } = useReviewsSaving(params);

	function saveOrReload(): void {
		if (isListCurrent) void saveReviews(reviews.filter(({ id }) => selectedIds.includes(id)));
		// The banner says why the list isn't current. The next press can save.
		else void refetch().catch(() => undefined);
	}

	return (
		<BottomBarLayout
			barElement={
				<ButtonGroup allowTapWhenOffline>
					<ButtonGroup.PrimaryAction
						label={formatMessage(messages.saveButtonLabel)}
						loading={isChanging || isListLoading}
						onPress={saveOrReload}
					/>
					{reviewsHasContent(content) ? (
						<ButtonGroup.SecondaryAction
							label={formatMessage(messages.remove)}
							icon="trash"
							destructive
							onPress={removeSection}
						/>
					) : null}
				</ButtonGroup>
			}
		>
			<ErrorBanner error={reviewsError} onRetry={refetch} />
			<FormErrorBanner {...bannerErrors} />
			<ScrollView contentContainerStyle={styles.content}>
				<Text variation="subdued">{formatMessage(messages.description)}</Text>
				{reviews.length ? (
					<View style={styles.countAndButton}>
						<Text>
							{formatMessage(messages.selectedReviewsCount, {
								count: selectedIds.length,
								max: MAX_REVIEWS,
							})}
						</Text>
						<Button
							label={formatMessage(messages.deselectAll)}
							type="tertiary"
							size="small"
							fullWidth={false}
							onPress={deselectAll}
						/>
					</View>
				) : null}
				{reviews.map((review) => {
					const isSelected = selectedIds.includes(review.id);
					return (
						<SelectableReviewCard
							key={review.id}
							review={review}
							selected={isSelected}
							disabled={!isSelected && selectedIds.length >= MAX_REVIEWS}
							onToggle={toggleReview}
						/>
					);
				})}
				{isListCurrent && !reviews.length ? (
					<Text align="center" variation="subdued">
						{formatMessage(messages.noReviews)}
					</Text>
				) : null}
				{isListLoading ? <ActivityIndicator /> : null}
			</ScrollView>
		</BottomBarLayout>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	content: { padding: tokens["space-base"], gap: tokens["space-slim"] },
	countAndButton: {
		flexDirection: "row",
		alignItems: "center",
		justifyContent: "space-between",
		columnGap: tokens["space-small"],
	},
}));

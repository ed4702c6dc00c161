import { useState } from "react";
import { useIntl } from "react-intl";
import { ScrollView, View } from "react-native";
import { BottomBarLayout } from "@/components/BottomBarLayout";
import { getBannerErrors, useUnconfirmedSaves } from "@/components/Form";
import { ErrorBanner } from "@/components/LoadAndError";
import { cancelledByUser } from "@/graphql/submit";
import { useCloseScreen } from "@/hooks/useCloseScreen";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import type { ParamsOf } from "@/navigation/routes";
import { useRefetchOnConnection } from "@/providers/NetInfo";
import {
	ActivityIndicator,
	Button,
	ButtonGroup,
	buildThemedStyles,
	type FormBannerErrors,
	FormErrorBanner,
	type FormSubmitError,
	Text,
} from "@/tessaline";
import { idsOf, mergeListChanges } from "@/utils/mergeListChanges";
import { confirmSignatureRemoval, removalAlert } from "@/utils/removalAlert";
import { MAX_REVIEWS, type ReviewsSectionContent, reviewsHasContent } from "../../sectionContent";
import { useReviews } from "../../useReviews";
import { messages } from "./messages";
import { SelectableReviewCard } from "./SelectableReviewCard";

/** Chooses which of the business's reviews the client sees on the quote. */
export function ReviewsEdit({
	record,
	content,
	onSave,
	onDelete,
	hasQuoteSignature,
}: ParamsOf<"QuoteReviews">) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { reviews, reviewsLoading, reviewsError, refetch } = useReviews();
	// A cached list may lack reviews that the quote already shows. Saving would remove them.
	const isListCurrent = !reviewsLoading && !reviewsError;
	useRefetchOnConnection(refetch);
	const closeScreen = useCloseScreen();
	const savedIds = idsOf(content.reviews);
	// The saved selection may change while the screen is open. The user's changes are then applied to the new one.
	const [selection, setSelection] = useState({ savedIds, selectedIds: savedIds });
	const selectedIds = mergeListChanges(savedIds, selection.savedIds, selection.selectedIds);
	const selectReviews = (ids: string[]) => setSelection({ savedIds, selectedIds: ids });
	const [bannerErrors, setBannerErrors] = useState<FormBannerErrors>();

	const [changeSection, isChanging] = useOneAtATime(async (change: () => Promise<unknown>) => {
		setBannerErrors(undefined);
		try {
			await change();
			closeScreen();
		} catch (error) {
			if (error === cancelledByUser) return;
			const title = formatMessage(messages.serverValidationError);
			setBannerErrors(getBannerErrors(error as FormSubmitError, title));
		}
	});
	const { submit } = useUnconfirmedSaves<ReviewsSectionContent, unknown>({
		record,
		onSubmit: (values, _changes, valuesBefore) => onSave(values, { ...values, ...valuesBefore }),
	});

	const save = () =>
		changeSection(async () => {
			const isConfirmed = await confirmSignatureRemoval(formatMessage, hasQuoteSignature);
			if (!isConfirmed) throw cancelledByUser;
			const selectedReviews = reviews.filter(({ id }) => selectedIds.includes(id));
			const values = { reviews: selectedReviews };
			await submit(values, values, content);
		});

	const removeSection = () =>
		changeSection(async () => {
			const isConfirmed = await removalAlert(
				formatMessage,
				hasQuoteSignature,
				true,
				messages.removeConfirmTitle,
				messages.removeConfirmMessage,
			);
			if (!isConfirmed) throw cancelledByUser;
			await onDelete();
		});

	function toggleReview(id: string) {
		if (selectedIds.includes(id)) {
			selectReviews(selectedIds.filter((selectedId) => selectedId !== id));
		} else if (selectedIds.length < MAX_REVIEWS) {
			selectReviews([...selectedIds, id]);
		}
	}

	return (
		<BottomBarLayout
			barElement={
				<ButtonGroup allowTapWhenOffline>
					<ButtonGroup.PrimaryAction
						label={formatMessage(messages.saveButtonLabel)}
						loading={isChanging || (!isListCurrent && !reviewsError)}
						onPress={isListCurrent ? save : () => void refetch().catch(() => undefined)}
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
			<ErrorBanner error={isListCurrent ? undefined : reviewsError} onRetry={refetch} />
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
							onPress={() => selectReviews([])}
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
				{isListCurrent || reviewsError ? null : <ActivityIndicator />}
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

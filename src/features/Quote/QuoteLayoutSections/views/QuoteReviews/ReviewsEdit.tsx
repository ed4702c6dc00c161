import { useState } from "react";
import { useIntl } from "react-intl";
import { ScrollView, View } from "react-native";
import { BottomBarLayout } from "@/components/BottomBarLayout";
import { getBannerErrors, useUnconfirmedSaves } from "@/components/Form";
import { ErrorBanner } from "@/components/LoadAndError";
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
import { mergeListChanges } from "@/utils/mergeListChanges";
import { removalAlert } from "@/utils/removalAlert";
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
	const isKnown = !reviewsLoading && !reviewsError;
	useRefetchOnConnection(refetch);
	const leave = useCloseScreen();
	const stored = content.reviews.map(({ id }) => id);
	const [ticks, setTicks] = useState({ before: stored, after: stored });
	const chosen = mergeListChanges(stored, ticks.before, ticks.after);
	const choose = (after: string[]) => setTicks({ before: stored, after });
	const [bannerErrors, setBannerErrors] = useState<FormBannerErrors>();

	/** `change` resolves to false if the user has cancelled. */
	const [run, isRunning] = useOneAtATime(async (change: () => Promise<unknown>) => {
		setBannerErrors(undefined);
		try {
			if ((await change()) === false) return;
			leave();
		} catch (error) {
			const title = formatMessage(messages.serverValidationError);
			setBannerErrors(getBannerErrors(error as FormSubmitError, title));
		}
	});
	const { submit } = useUnconfirmedSaves<ReviewsSectionContent, unknown>({
		record,
		onSubmit: (now, _, before) => onSave(now, { ...now, ...before }),
	});
	const save = () =>
		run(async () => {
			const now = { reviews: reviews.filter(({ id }) => chosen.includes(id)) };
			const isWanted = await removalAlert(formatMessage, hasQuoteSignature, false);
			return isWanted && submit(now, now, content);
		});
	const remove = () =>
		run(async () => {
			const isWanted = await removalAlert(
				formatMessage,
				hasQuoteSignature,
				true,
				messages.removeConfirmTitle,
				messages.removeConfirmMessage,
			);
			return isWanted && onDelete();
		});
	const onSelect = (id: string) => {
		if (chosen.includes(id)) choose(chosen.filter((one) => one !== id));
		else if (chosen.length < MAX_REVIEWS) choose([...chosen, id]);
	};

	return (
		<BottomBarLayout
			barElement={
				<ButtonGroup allowTapWhenOffline>
					<ButtonGroup.PrimaryAction
						label={formatMessage(messages.saveButtonLabel)}
						loading={isRunning || (!isKnown && !reviewsError)}
						onPress={isKnown ? save : () => void refetch().catch(() => undefined)}
					/>
					{reviewsHasContent(content) ? (
						<ButtonGroup.SecondaryAction
							label={formatMessage(messages.remove)}
							icon="trash"
							destructive
							onPress={remove}
						/>
					) : null}
				</ButtonGroup>
			}
		>
			<ErrorBanner error={isKnown ? undefined : reviewsError} onRetry={refetch} />
			<FormErrorBanner {...bannerErrors} />
			<ScrollView contentContainerStyle={styles.content}>
				<Text variation="subdued">{formatMessage(messages.description)}</Text>
				{reviews.length ? (
					<View style={styles.count}>
						<Text>
							{formatMessage(messages.selectedReviewsCount, {
								count: chosen.length,
								max: MAX_REVIEWS,
							})}
						</Text>
						<Button
							label={formatMessage(messages.deselectAll)}
							type="tertiary"
							size="small"
							fullWidth={false}
							onPress={() => choose([])}
						/>
					</View>
				) : null}
				{reviews.map((review) => {
					const isChosen = chosen.includes(review.id);
					return (
						<SelectableReviewCard
							key={review.id}
							review={review}
							selected={isChosen}
							disabled={!isChosen && chosen.length >= MAX_REVIEWS}
							onSelect={onSelect}
						/>
					);
				})}
				{isKnown && !reviews.length ? (
					<Text align="center" variation="subdued">
						{formatMessage(messages.noReviews)}
					</Text>
				) : null}
				{isKnown || reviewsError ? null : <ActivityIndicator />}
			</ScrollView>
		</BottomBarLayout>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	content: { padding: tokens["space-base"], gap: tokens["space-slim"] },
	count: {
		flexDirection: "row",
		alignItems: "center",
		justifyContent: "space-between",
		columnGap: tokens["space-small"],
	},
}));

/*
 * Runs saving and removing through one shared wrapper, changeSection, which clears the old banner,
 * awaits the change and closes the screen only on success. Both actions ask for confirmation first
 * and throw cancelledByUser when it is refused.
 */
import { useState } from "react";
import { useIntl } from "react-intl";
import { getBannerErrors, useUnconfirmedSaves } from "@/components/Form";
import { cancelledByUser } from "@/graphql/submit";
import { useCloseScreen } from "@/hooks/useCloseScreen";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import type { ParamsOf } from "@/navigation/routes";
import type { FormBannerErrors, FormSubmitError } from "@/tessaline";
import { confirmSignatureRemoval, removalAlert } from "@/utils/removalAlert";
import type { ReviewsSectionContent } from "../../sectionContent";
import { messages } from "./messages";

/** Saves or removes the section with the reviews, and then closes the screen. */
export function useReviewsSaving({
	record,
	content,
	onSave,
	onDelete,
	hasQuoteSignature,
}: ParamsOf<"QuoteReviews">) {
	const { formatMessage } = useIntl();
	const closeScreen = useCloseScreen();
	// Undefined means there is no banner to show.
	const [bannerErrors, setBannerErrors] = useState<FormBannerErrors>();

	const [changeSection, isChanging] = useOneAtATime(async (change: () => Promise<unknown>) => {
		// Clears the previous failure, so a retry does not run under an old error.
		setBannerErrors(undefined);
		try {
			await change();
			closeScreen();
		} catch (error) {
			// Compared by identity: a refusal is no failure, so the screen stays open without a
			// banner.
			if (error === cancelledByUser) return;
			const title = formatMessage(messages.serverValidationError);
			setBannerErrors(getBannerErrors(error as FormSubmitError, title));
		}
	});
	// With reviews changed from [A] to [A, B], onSave gets [A, B] first and [A] second, because
	// valuesBefore is spread last.
	const { submit } = useUnconfirmedSaves<ReviewsSectionContent, unknown>({
		record,
		// `valuesBefore` contains only the changed fields.
		onSubmit: (values, _changes, valuesBefore) => onSave(values, { ...values, ...valuesBefore }),
	});

	const saveReviews = (reviews: ReviewsSectionContent["reviews"]) =>
		changeSection(async () => {
			const isConfirmed = await confirmSignatureRemoval(formatMessage, hasQuoteSignature);
			// Throwing, not returning, keeps changeSection from reaching closeScreen.
			if (!isConfirmed) throw cancelledByUser;
			await submit({ reviews }, { reviews }, content);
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

	// isChanging covers both actions, since they share one changeSection.
	return { saveReviews, removeSection, isChanging, bannerErrors };
}

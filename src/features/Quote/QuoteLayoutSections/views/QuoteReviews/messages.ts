/*
 * Holds the react-intl texts for managing the reviews on a quote: adding, selecting, saving and
 * removing them. Two prefixes build the ids, and useReviewsSaving takes its removal prompt and
 * error title from here.
 */
import type { MessageDescriptor } from "react-intl";

/**
 * Prefixes only the add and manage labels.
 */
const screen = "features.Quote.QuoteLayoutSections.views.QuoteReviews" as const;
/**
 * Prefixes the remaining ids. A translation is found by the full id, so changing a prefix detaches
 * its translations.
 */
const edit = "features.Quote.QuoteLayoutSections.components.Reviews.ReviewsEdit" as const;

/**
 * Keys need not match the ids: `remove` ends in moreActionsRemoveLabel. Callers must supply
 * {count}, {max} and {name}.
 */
export const messages = {
	addReviews: { id: `${screen}.addReviews`, defaultMessage: "Add reviews" },
	editReviews: { id: `${screen}.editReviews`, defaultMessage: "Manage reviews" },
	saveButtonLabel: { id: `${edit}.saveButtonLabel`, defaultMessage: "Save" },
	remove: { id: `${edit}.moreActionsRemoveLabel`, defaultMessage: "Remove Reviews" },
	serverValidationError: {
		id: `${edit}.serverValidationError`,
		defaultMessage: "Something went wrong",
	},
	removeConfirmTitle: { id: `${edit}.removeConfirmTitle`, defaultMessage: "Remove reviews" },
	removeConfirmMessage: {
		id: `${edit}.removeConfirmMessage`,
		defaultMessage: "Are you sure you want to remove reviews?",
	},
	description: {
		id: `${edit}.description`,
		defaultMessage:
			"Select up to 3 entries. Reviews are sorted by highest rating, from newest to oldest.",
	},
	deselectAll: { id: `${edit}.deselectAll`, defaultMessage: "Deselect All" },
	selectedReviewsCount: {
		id: `${edit}.selectedReviewsCount`,
		defaultMessage: "{count} of {max} reviews selected",
	},
	noReviews: { id: `${edit}.noReviews`, defaultMessage: "No reviews yet" },
	reviewFrom: { id: `${edit}.reviewFrom`, defaultMessage: "Review from {name}" },
	anonymous: { id: `${edit}.anonymous`, defaultMessage: "Anonymous" },
} satisfies Record<string, MessageDescriptor>;

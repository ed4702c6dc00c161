import type { MessageDescriptor } from "react-intl";

const cards = "features.Quote.QuoteLayoutSections.components";
const review = `${cards}.Reviews.components.QuoteReview` as const;

export const messages = {
	introductionLabel: {
		id: `${cards}.Introduction.IntroductionCard.introductionLabel`,
		defaultMessage: "Introduction",
	},
	previewImage: {
		id: `${cards}.Introduction.IntroductionCard.previewImage`,
		defaultMessage: "Preview full-size image",
	},
	reviewsLabel: { id: `${cards}.Reviews.ReviewsCard.reviewsLabel`, defaultMessage: "Reviews" },
	expandComment: { id: `${review}.expandComment`, defaultMessage: "More" },
	collapseComment: { id: `${review}.collapseComment`, defaultMessage: "Less" },
	rating: { id: `${review}.rating`, defaultMessage: "{rating} of 5 stars" },
	imageLabel: { id: `${cards}.Files.FilesCard.imageLabel`, defaultMessage: "Images" },
	attachmentsLabel: {
		id: `${cards}.Files.FilesCard.attachmentsLabel`,
		defaultMessage: "Attachments",
	},
} satisfies Record<string, MessageDescriptor>;

/*
 * Picks the picture and the texts of the loading screen by the owner's industry. Both exported
 * functions go through the same lookup, so a picture and a testimonial asked for with the same key
 * belong together, and an unknown or absent key gives both from the general entry. The entries
 * hold message descriptors, not strings. They become text only when a caller hands in its own
 * `formatMessage`, so the table itself doesn't depend on the language.
 */
import type { IntlShape, MessageDescriptor } from "react-intl";
import type { Shape } from "@/components/Picture";
import {
	arboristBg,
	constructionBg,
	electricalBg,
	generalizedBg,
	handymanBg,
	hvacBg,
	landscapingBg,
	lawnCareBg,
	paintingBg,
	plumbingBg,
	pressureWashingBg,
	resCleaningBg,
	windowWashingBg,
} from "./images/drawings";
import { messages } from "./messages";

interface IndustryContent {
	picture: readonly Shape[];
	/** What the app does for this industry, or a real quote. */
	testimonial: MessageDescriptor;
	/** Who said it, or for whom the app does this. */
	reviewer: MessageDescriptor;
	/** The reviewer's company and city, for a real quote. So far, no industry has one. */
	companyName?: MessageDescriptor;
	city?: MessageDescriptor;
}

const contentForOtherIndustries: IndustryContent = {
	picture: generalizedBg,
	testimonial: messages.generalizedTestimonial,
	reviewer: messages.generalizedReviewer,
};

/**
 * The keys are plain strings, so a misspelt one raises no type error: that industry just gets the
 * general content. `Partial` makes each lookup possibly undefined, which is why `findContent` has
 * a fallback.
 */
const contentsByIndustry: Partial<Record<string, IndustryContent>> = {
	ARBORIST_TREE_CARE: {
		picture: arboristBg,
		testimonial: messages.arboristTestimonial,
		reviewer: messages.arboristReviewer,
	},
	CONSTRUCTION_CONTRACTING: {
		picture: constructionBg,
		testimonial: messages.constructionTestimonial,
		reviewer: messages.constructionReviewer,
	},
	ELECTRICAL_CONTRACTOR: {
		picture: electricalBg,
		testimonial: messages.electricalTestimonial,
		reviewer: messages.electricalReviewer,
	},
	HANDYMAN: {
		picture: handymanBg,
		testimonial: messages.handymanTestimonial,
		reviewer: messages.handymanReviewer,
	},
	HVAC: {
		picture: hvacBg,
		testimonial: messages.hvacTestimonial,
		reviewer: messages.hvacReviewer,
	},
	LANDSCAPING_CONTRACTOR: {
		picture: landscapingBg,
		testimonial: messages.landscapingTestimonial,
		reviewer: messages.landscapingReviewer,
	},
	LAWN_CARE_LAWN_MAINTENANCE: {
		picture: lawnCareBg,
		testimonial: messages.lawnCareTestimonial,
		reviewer: messages.lawnCareReviewer,
	},
	PAINTING: {
		picture: paintingBg,
		testimonial: messages.paintingTestimonial,
		reviewer: messages.paintingReviewer,
	},
	PLUMBING: {
		picture: plumbingBg,
		testimonial: messages.plumbingTestimonial,
		reviewer: messages.plumbingReviewer,
	},
	PRESSURE_WASHING_SERVICE: {
		picture: pressureWashingBg,
		testimonial: messages.pressureWashingTestimonial,
		reviewer: messages.pressureWashingReviewer,
	},
	RESIDENTIAL_CLEANING: {
		picture: resCleaningBg,
		testimonial: messages.rcTestimonial,
		reviewer: messages.rcReviewer,
	},
	WINDOW_WASHING: {
		picture: windowWashingBg,
		testimonial: messages.windowWashingTestimonial,
		reviewer: messages.windowWashingReviewer,
	},
};

function findContent(industry: string | null | undefined): IndustryContent {
	// Null, undefined and an empty string skip the table. A key without an entry, say "ROOFING",
	// gives undefined as well, and both cases end in the fallback below.
	const content = industry ? contentsByIndustry[industry] : undefined;
	return content ?? contentForOtherIndustries;
}

/** A workplace of the owner's industry. */
export const getIndustryLoadingImage = (industry?: string | null): readonly Shape[] =>
	findContent(industry).picture;

export function getIndustryTestimonialText(
	formatMessage: IntlShape["formatMessage"],
	industry?: string | null,
) {
	const { testimonial, reviewer, companyName, city } = findContent(industry);
	// `&&` leaves an absent company or city undefined, since `formatMessage` needs a descriptor.
	// With the present table both stay undefined, so callers must be able to do without them.
	return {
		testimonial: formatMessage(testimonial),
		reviewer: formatMessage(reviewer),
		companyName: companyName && formatMessage(companyName),
		city: city && formatMessage(city),
	};
}

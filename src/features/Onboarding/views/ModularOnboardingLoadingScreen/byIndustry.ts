/*
 * Chooses the loading screen's picture and testimonial by industry. Both exported functions go
 * through entryOf, so picture and texts come from the same entry and fall back together to the
 * general one. An entry holds a name prefix rather than texts: "rc" leads to rcTestimonial,
 * rcReviewer and, where they exist, rcCompanyName and rcCity.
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

/**
 * The const assertion keeps this a pair with the literal name "generalized"; as a plain string it
 * couldn't be used to index messages.
 */
const general = [generalizedBg, "generalized"] as const;

/** The picture, and the prefix of the texts' names. */
const trades: Partial<Record<string, readonly [image: readonly Shape[], texts: TestimonialName]>> =
	{
		ARBORIST_TREE_CARE: [arboristBg, "arborist"],
		CONSTRUCTION_CONTRACTING: [constructionBg, "construction"],
		ELECTRICAL_CONTRACTOR: [electricalBg, "electrical"],
		HANDYMAN: [handymanBg, "handyman"],
		HVAC: [hvacBg, "hvac"],
		LANDSCAPING_CONTRACTOR: [landscapingBg, "landscaping"],
		LAWN_CARE_LAWN_MAINTENANCE: [lawnCareBg, "lawnCare"],
		PAINTING: [paintingBg, "painting"],
		PLUMBING: [plumbingBg, "plumbing"],
		PRESSURE_WASHING_SERVICE: [pressureWashingBg, "pressureWashing"],
		RESIDENTIAL_CLEANING: [resCleaningBg, "rc"],
		WINDOW_WASHING: [windowWashingBg, "windowWashing"],
	};

/**
 * Takes the message keys that end in "Testimonial" and cuts off that ending, so "rcTestimonial"
 * gives "rc". A trade whose name has no testimonial in messages therefore fails to compile.
 */
type TestimonialName = keyof typeof messages extends infer Key
	? Key extends `${infer Name}Testimonial`
		? Name
		: never
	: never;

/**
 * Null, undefined, an empty string and an industry that isn't listed all end at the general entry,
 * so callers always get a pair.
 */
const entryOf = (industry: string | null | undefined) => (industry && trades[industry]) || general;

/** A workplace of the owner's industry. */
export const getIndustryLoadingImage = (industry?: string | null): readonly Shape[] =>
	entryOf(industry)[0];

/** What the app does for this industry. */
export function getIndustryTestimonialText(
	formatMessage: IntlShape["formatMessage"],
	industry?: string | null,
) {
	const name = entryOf(industry)[1];
	// The same object under a looser type: company name and city are optional, and the exact type
	// would refuse a key that some trades lack. Testimonial and reviewer are looked up through the
	// exact type below, so they must exist for each name.
	const known: Partial<Record<string, MessageDescriptor>> = messages;
	const [companyName, city] = [known[`${name}CompanyName`], known[`${name}City`]];
	// A missing company name or city stays undefined instead of being formatted, and
	// LoadingTestimonialText leaves it out.
	return {
		testimonial: formatMessage(messages[`${name}Testimonial`]),
		reviewer: formatMessage(messages[`${name}Reviewer`]),
		companyName: companyName && formatMessage(companyName),
		city: city && formatMessage(city),
	};
}

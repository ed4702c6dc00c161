export const LeadSourceTypeNames = { Custom: "CustomLeadSource", App: "Application" } as const;
export const MANUAL_ATTRIBUTION_TYPE = "manual";
export const APP_ATTRIBUTION_TYPE = "app";
export const APPLICATION_SOURCE_TYPE = "App";

/** The choice that asks who it was. */
export const REFERRAL = "Referral";

/** How a client came to the business. */
export interface SourceAttribution {
	attributionType?: string | null;
	/** Empty for a source that the business made itself: its label stands in `source`. */
	sourceText?: string | null;
	/** A source of the business's own, the app that recorded the client, or who recommended him. */
	source?: {
		__typename?: string;
		id: string;
		label?: string | null;
		name?: string | null;
		isCustom?: boolean;
	} | null;
	/** The service's own; it goes back as it came. */
	metadata?: unknown;
}

const id = "features.Client.components.LeadSource";
const texts = {
	Referral: { id: `${id}.referralOption`, defaultMessage: "Referral" },
	Google: { id: `${id}.googleOption`, defaultMessage: "Google" },
	Facebook: { id: `${id}.facebookOption`, defaultMessage: "Facebook" },
	Instagram: { id: `${id}.instagramOption`, defaultMessage: "Instagram" },
	Flyer: { id: `${id}.flyerOption`, defaultMessage: "Flyer" },
	"Vehicle wrap": { id: `${id}.vehicleWrapOption`, defaultMessage: "Vehicle wrap" },
	Event: { id: `${id}.eventOption`, defaultMessage: "Event" },
	Other: { id: `${id}.otherOption`, defaultMessage: "Other" },
};

/** What every business can choose: the value that is stored, and its text. */
export const leadSourceOptions = Object.entries(texts).map(([value, message]) => ({
	value,
	message,
}));

export const sourceLabel = (attribution?: SourceAttribution | null): string =>
	(attribution?.source?.__typename === LeadSourceTypeNames.Custom
		? attribution.source.label
		: attribution?.sourceText) ?? "";

/** The attribution as a client is saved with it. */
export function convertSourceAttributionToAttributes(attribution?: SourceAttribution | null) {
	if (!attribution) return undefined;
	const { source, sourceText, metadata } = attribution;
	const isApp = source?.__typename === LeadSourceTypeNames.App;
	return {
		attributionType: isApp ? APP_ATTRIBUTION_TYPE : MANUAL_ATTRIBUTION_TYPE,
		metadata,
		sourceText,
		sourceId: source?.id,
		sourceType: isApp ? APPLICATION_SOURCE_TYPE : source?.__typename,
	};
}

export const LeadSourceTypeNames = { Custom: "CustomLeadSource", App: "Application" } as const;
export const MANUAL_ATTRIBUTION_TYPE = "manual";
export const APP_ATTRIBUTION_TYPE = "app";
export const APPLICATION_SOURCE_TYPE = "App";

/** The option that asks which client it was. */
export const REFERRAL = "Referral";

/** How a client came to the business. */
export interface SourceAttribution {
	attributionType?: string | null;
	/** Empty for a custom source: its label is in `source`. */
	sourceText?: string | null;
	/** A custom source, the app that recorded the client, or the client who referred them. */
	source?: {
		__typename?: string;
		id: string;
		label?: string | null;
		name?: string | null;
		isCustom?: boolean;
	} | null;
	/** The service's own data, sent back unchanged. */
	metadata?: unknown;
}

const MESSAGE_ID_PREFIX = "features.Client.components.LeadSource";
const optionMessages = {
	Referral: { id: `${MESSAGE_ID_PREFIX}.referralOption`, defaultMessage: "Referral" },
	Google: { id: `${MESSAGE_ID_PREFIX}.googleOption`, defaultMessage: "Google" },
	Facebook: { id: `${MESSAGE_ID_PREFIX}.facebookOption`, defaultMessage: "Facebook" },
	Instagram: { id: `${MESSAGE_ID_PREFIX}.instagramOption`, defaultMessage: "Instagram" },
	Flyer: { id: `${MESSAGE_ID_PREFIX}.flyerOption`, defaultMessage: "Flyer" },
	"Vehicle wrap": { id: `${MESSAGE_ID_PREFIX}.vehicleWrapOption`, defaultMessage: "Vehicle wrap" },
	Event: { id: `${MESSAGE_ID_PREFIX}.eventOption`, defaultMessage: "Event" },
	Other: { id: `${MESSAGE_ID_PREFIX}.otherOption`, defaultMessage: "Other" },
};

/** What every business can choose: the value that is stored, and its text. */
export const leadSourceOptions = Object.entries(optionMessages).map(([value, message]) => ({
	value,
	message,
}));

export const getSourceLabel = (attribution?: SourceAttribution | null): string =>
	(attribution?.source?.__typename === LeadSourceTypeNames.Custom
		? attribution.source.label
		: attribution?.sourceText) ?? "";

/** The attribution as it is saved with a client. */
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

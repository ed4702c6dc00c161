import { useState } from "react";
import { useIntl } from "react-intl";
import {
	LeadSourceTypeNames,
	leadSourceOptions,
	type SourceAttribution,
	sourceLabel,
} from "./attribution";

/** State and options of a lead source picker. */
export function useLeadSources(
	attribution?: SourceAttribution | null,
	{ isCustomSourceEditable = false } = {},
) {
	const { formatMessage } = useIntl();
	const [sourceAttribution, setSourceAttribution] = useState(attribution);
	// A draft is restored only after the form has opened.
	const given = JSON.stringify([attribution?.sourceText, attribution?.source]);
	const [followed, setFollowed] = useState(given);
	if (followed !== given) {
		setFollowed(given);
		setSourceAttribution(attribution);
	}
	const kind = attribution?.source?.__typename;
	const isReadOnlySource =
		kind === LeadSourceTypeNames.App ||
		(kind === LeadSourceTypeNames.Custom && !isCustomSourceEditable);
	const own = sourceLabel(attribution);
	return {
		sourceAttribution,
		setSourceAttribution,
		leadSources: [
			...leadSourceOptions.map(({ value, message }) => ({ value, text: formatMessage(message) })),
			// A source that can't be chosen is listed too, so that it can be shown.
			...(isReadOnlySource ? [{ value: own, text: own }] : []),
		],
		isReadOnlySource,
		leadSourceLabel: sourceLabel(sourceAttribution),
	};
}

import { useState } from "react";
import { useIntl } from "react-intl";
import {
	getSourceLabel,
	LeadSourceTypeNames,
	leadSourceOptions,
	type SourceAttribution,
} from "./attribution";

/** State and options of a lead source picker. */
export function useLeadSources(
	attribution?: SourceAttribution | null,
	{ isCustomSourceEditable = false } = {},
) {
	const { formatMessage } = useIntl();
	const [sourceAttribution, setSourceAttribution] = useState(attribution);
	// A draft is restored only after the form has opened.
	const attributionKey = JSON.stringify([attribution?.sourceText, attribution?.source]);
	const [appliedKey, setAppliedKey] = useState(attributionKey);
	if (appliedKey !== attributionKey) {
		setAppliedKey(attributionKey);
		setSourceAttribution(attribution);
	}

	const sourceType = attribution?.source?.__typename;
	const isLockedCustomSource = sourceType === LeadSourceTypeNames.Custom && !isCustomSourceEditable;
	const isReadOnlySource = sourceType === LeadSourceTypeNames.App || isLockedCustomSource;
	const leadSources = leadSourceOptions.map(({ value, message }) => ({
		value,
		text: formatMessage(message),
	}));
	// A source that can't be chosen is listed too, so that it can be shown.
	if (isReadOnlySource) {
		const label = getSourceLabel(attribution);
		leadSources.push({ value: label, text: label });
	}
	return {
		sourceAttribution,
		setSourceAttribution,
		leadSources,
		isReadOnlySource,
		leadSourceLabel: getSourceLabel(sourceAttribution),
	};
}

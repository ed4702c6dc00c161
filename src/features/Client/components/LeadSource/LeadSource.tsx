import { useState } from "react";
import { useIntl } from "react-intl";
import { IconContainer } from "@/components/IconContainer";
import { Button, Option, Select } from "@/tessaline";
import { useClientViewPermissions } from "../../hooks";
import { MANUAL_ATTRIBUTION_TYPE, type SourceAttribution } from "./attribution";
import { messages } from "./messages";
import { useLeadSources } from "./useLeadSources";

interface LeadSourceProps {
	/** Shows the field at once, not only its button. */
	editView?: boolean;
	sourceAttribution?: SourceAttribution | null;
	onChange: (attribution: SourceAttribution) => void;
	useIconContainer?: boolean;
}

/** Chooses the lead source inside a form. */
export function LeadSource({
	editView = false,
	sourceAttribution: given,
	onChange,
	useIconContainer = true,
}: LeadSourceProps) {
	const { formatMessage } = useIntl();
	const { canManageLeadSources } = useClientViewPermissions();
	const [isRevealed, setIsRevealed] = useState(editView);
	const { leadSources, leadSourceLabel, isReadOnlySource, setSourceAttribution } =
		useLeadSources(given);
	if (!canManageLeadSources) return null;

	const choose = (sourceText: string) => {
		const chosen = { attributionType: MANUAL_ATTRIBUTION_TYPE, sourceText };
		setSourceAttribution(chosen);
		onChange(chosen);
	};
	const field =
		given || isRevealed ? (
			<Select
				name="leadSource"
				label={formatMessage(messages.selectSourceLabel)}
				value={leadSourceLabel}
				disabled={isReadOnlySource}
				onChange={choose}
			>
				{leadSources.map(({ value, text }) => (
					<Option key={value} value={value}>
						{text}
					</Option>
				))}
			</Select>
		) : (
			<Button
				label={formatMessage(messages.leadSourceAddButton)}
				type="tertiary"
				size="small"
				fullWidth={false}
				onPress={() => setIsRevealed(true)}
			/>
		);
	return useIconContainer ? <IconContainer icon="textBox">{field}</IconContainer> : field;
}

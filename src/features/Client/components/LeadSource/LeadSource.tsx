import { useState } from "react";
import { useIntl } from "react-intl";
import { IconContainer } from "@/components/IconContainer";
import { Button, Option, Select } from "@/tessaline";
import { useClientViewPermissions } from "../../hooks";
import { MANUAL_ATTRIBUTION_TYPE, REFERRAL, type SourceAttribution } from "./attribution";
import { messages } from "./messages";
import { Referral } from "./Referral";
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
	sourceAttribution,
	onChange,
	useIconContainer = true,
}: LeadSourceProps) {
	const { formatMessage } = useIntl();
	const { canManageLeadSources } = useClientViewPermissions();
	const [isRevealed, setIsRevealed] = useState(editView);
	const sources = useLeadSources(sourceAttribution);
	if (!canManageLeadSources) return null;

	const selectedAttribution = sources.sourceAttribution;
	const changeAttribution = (newAttribution: SourceAttribution) => {
		sources.setSourceAttribution(newAttribution);
		onChange(newAttribution);
	};
	const content = (
		<>
			{sourceAttribution || isRevealed ? (
				<Select
					name="leadSource"
					label={formatMessage(messages.selectSourceLabel)}
					value={sources.leadSourceLabel}
					disabled={sources.isReadOnlySource}
					onChange={(sourceText) =>
						changeAttribution({ attributionType: MANUAL_ATTRIBUTION_TYPE, sourceText })
					}
				>
					{sources.leadSources.map(({ value, text }) => (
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
			)}
			{selectedAttribution?.sourceText === REFERRAL ? (
				<Referral sourceAttribution={selectedAttribution} onChange={changeAttribution} />
			) : null}
		</>
	);
	return useIconContainer ? <IconContainer icon="textBox">{content}</IconContainer> : content;
}

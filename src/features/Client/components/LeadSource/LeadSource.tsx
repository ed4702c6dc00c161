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
	sourceAttribution: attribution,
	onChange,
	useIconContainer = true,
}: LeadSourceProps) {
	const { formatMessage } = useIntl();
	const { canManageLeadSources } = useClientViewPermissions();
	const [isRevealed, setIsRevealed] = useState(editView);
	const {
		leadSources,
		leadSourceLabel,
		isReadOnlySource,
		sourceAttribution: currentAttribution,
		setSourceAttribution,
	} = useLeadSources(attribution);
	if (!canManageLeadSources) return null;

	const changeAttribution = (newAttribution: SourceAttribution) => {
		setSourceAttribution(newAttribution);
		onChange(newAttribution);
	};
	const sourceField =
		attribution || isRevealed ? (
			<Select
				name="leadSource"
				label={formatMessage(messages.selectSourceLabel)}
				value={leadSourceLabel}
				disabled={isReadOnlySource}
				onChange={(sourceText) =>
					changeAttribution({ attributionType: MANUAL_ATTRIBUTION_TYPE, sourceText })
				}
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
	const content = (
		<>
			{sourceField}
			{currentAttribution?.sourceText === REFERRAL ? (
				<Referral sourceAttribution={currentAttribution} onChange={changeAttribution} />
			) : null}
		</>
	);
	return useIconContainer ? <IconContainer icon="textBox">{content}</IconContainer> : content;
}

import { useIntl } from "react-intl";
import { IconContainer } from "@/components/IconContainer";
import { LEAD_SOURCE_EDIT_ROUTE, open } from "@/navigation/routes";
import { ActionLabel, buildThemedStyles, PressableRow } from "@/tessaline";
import { useClientViewPermissions } from "../../hooks";
import { REFERRAL, type SourceAttribution } from "./attribution";
import { ChoiceRow } from "./ChoiceRow";
import { messages } from "./messages";
import { Referral } from "./Referral";
import { useLeadSources } from "./useLeadSources";

interface LeadSourceActionProps {
	leadSource?: SourceAttribution | null;
	onSelectChange: (attribution: SourceAttribution) => void;
	useIconContainer?: boolean;
}

/** Shows the lead source in a form, and opens the screen where one chooses it. */
export function LeadSourceAction({
	leadSource,
	onSelectChange,
	useIconContainer = false,
}: LeadSourceActionProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { canManageLeadSources } = useClientViewPermissions();
	const { leadSourceLabel, isReadOnlySource, setSourceAttribution } = useLeadSources(leadSource, {
		isCustomSourceEditable: true,
	});
	if (!canManageLeadSources) return null;

	const changeAttribution = (newAttribution: SourceAttribution) => {
		setSourceAttribution(newAttribution);
		onSelectChange(newAttribution);
	};
	const openLeadSources = () => open(LEAD_SOURCE_EDIT_ROUTE, { onSelectChange: changeAttribution });
	const row = leadSource ? (
		<ChoiceRow
			label={formatMessage(messages.actionTitle)}
			value={leadSourceLabel}
			icon={isReadOnlySource ? undefined : "longArrowRight"}
			onPress={openLeadSources}
		/>
	) : (
		<PressableRow onPress={openLeadSources} style={styles.addRow}>
			<ActionLabel align="start">{formatMessage(messages.actionLabel)}</ActionLabel>
		</PressableRow>
	);
	const content = (
		<>
			{row}
			{leadSource && leadSourceLabel === REFERRAL ? (
				<Referral sourceAttribution={leadSource} onChange={changeAttribution} />
			) : null}
		</>
	);
	return useIconContainer ? <IconContainer icon="textBox">{content}</IconContainer> : content;
}

const useStyles = buildThemedStyles((tokens) => ({
	// Aligned with the icon beside it, as a field is.
	addRow: { marginTop: tokens["space-small"], minHeight: 44, justifyContent: "center" },
}));

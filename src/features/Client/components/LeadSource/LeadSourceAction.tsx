import { useIntl } from "react-intl";
import { View } from "react-native";
import { IconContainer } from "@/components/IconContainer";
import { LEAD_SOURCE_EDIT_ROUTE, open } from "@/navigation/routes";
import { ActionLabel, buildThemedStyles, Icon, PressableRow, Text } from "@/tessaline";
import { useClientViewPermissions } from "../../hooks";
import { REFERRAL, type SourceAttribution } from "./attribution";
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

	const change = (chosen: SourceAttribution) => {
		setSourceAttribution(chosen);
		onSelectChange(chosen);
	};
	const choose = () => open(LEAD_SOURCE_EDIT_ROUTE, { onSelectChange: change });
	const row = (
		<PressableRow onPress={choose} disabled={isReadOnlySource} style={styles.row}>
			{leadSource ? (
				<>
					<View style={styles.words}>
						<Text level="textSupporting" variation="subdued" selectable={false}>
							{formatMessage(messages.actionTitle)}
						</Text>
						<Text selectable={false}>{leadSourceLabel}</Text>
					</View>
					{isReadOnlySource ? null : <Icon name="longArrowRight" color="interactive" />}
				</>
			) : (
				<ActionLabel align="start">{formatMessage(messages.actionLabel)}</ActionLabel>
			)}
		</PressableRow>
	);
	const content = (
		<>
			{row}
			{leadSource && leadSourceLabel === REFERRAL ? (
				<Referral sourceAttribution={leadSource} onChange={change} />
			) : null}
		</>
	);
	return useIconContainer ? <IconContainer icon="textBox">{content}</IconContainer> : content;
}

const useStyles = buildThemedStyles((tokens) => ({
	row: {
		flexDirection: "row",
		alignItems: "center",
		// Aligned with the icon beside it, as a field is.
		marginTop: tokens["space-small"],
		minHeight: 44,
		paddingVertical: tokens["space-small"],
	},
	words: { flex: 1 },
}));

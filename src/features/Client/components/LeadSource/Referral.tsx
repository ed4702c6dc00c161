import { useIntl } from "react-intl";
import { useClientAction } from "@/components/ClientAndPropertyActionItems";
import { useKnownClient } from "@/hooks/useClientQuery";
import { useAuthorize } from "@/providers/Authorization";
import { ActionItem, Text } from "@/tessaline";
import type { SourceAttribution } from "./attribution";
import { messages } from "./messages";

interface ReferralProps {
	sourceAttribution: SourceAttribution;
	onChange: (attribution: SourceAttribution) => void;
}

/** Which client recommended the business. */
export function Referral({ sourceAttribution, onChange }: ReferralProps) {
	const { formatMessage } = useIntl();
	const { can } = useAuthorize();
	const { source, sourceText, metadata } = sourceAttribution;
	const id = source?.id;
	// The list that he was picked from has told the phone his name.
	const name = useKnownClient(id)?.name ?? source?.name;
	const { actionIcon, onPress } = useClientAction({
		canEdit: can("editClients"),
		canViewClients: can("viewClients"),
		client: id ? { id, name } : undefined,
		allowClientCreation: false,
		onClientSelect: (chosen) =>
			onChange({ sourceText, metadata, source: { __typename: "Client", id: chosen } }),
	});
	if (!can("editReferralSourceAttribution")) return null;
	return (
		<ActionItem
			title={formatMessage(messages.referralAddTitle)}
			actionIcon={actionIcon}
			onPress={onPress}
		>
			{name ? <Text>{name}</Text> : null}
		</ActionItem>
	);
}

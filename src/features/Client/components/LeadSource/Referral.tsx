import { useIntl } from "react-intl";
import { useClientAction } from "@/components/ClientAndPropertyActionItems";
import { useCachedClient } from "@/hooks/useClientQuery";
import { useAuthorize } from "@/providers/Authorization";
import { REFERRAL, type SourceAttribution } from "./attribution";
import { ChoiceRow } from "./ChoiceRow";
import { messages } from "./messages";

interface ReferralProps {
	sourceAttribution: SourceAttribution;
	onChange: (attribution: SourceAttribution) => void;
}

/** Which client recommended the business. */
export function Referral({ sourceAttribution, onChange }: ReferralProps) {
	const { formatMessage } = useIntl();
	const { can } = useAuthorize();
	const { source, metadata } = sourceAttribution;
	// A custom source may be called "Referral" too: it has no client.
	const client = source?.__typename === "Client" ? source : undefined;
	const id = client?.id;
	// Cached by the list in which the client was picked.
	const name = useCachedClient(id)?.name ?? client?.name;
	const { actionIcon, onPress } = useClientAction({
		canEdit: can("editClients"),
		canViewClients: can("viewClients"),
		client: id ? { id, name } : undefined,
		allowClientCreation: false,
		onClientSelect: (chosen) =>
			onChange({ sourceText: REFERRAL, metadata, source: { __typename: "Client", id: chosen } }),
	});
	if (!can("editReferralSourceAttribution")) return null;
	return (
		<ChoiceRow
			label={formatMessage(messages.referralAddTitle)}
			value={name}
			icon={actionIcon}
			onPress={onPress}
		/>
	);
}

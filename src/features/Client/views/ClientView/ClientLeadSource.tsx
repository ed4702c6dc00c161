import { useIntl } from "react-intl";
import { TitledDetail } from "@/components/TitledDetail";
import { useFeature } from "@/hooks/useFeature";
import { Content } from "@/tessaline";
import { getSourceLabel, REFERRAL, type SourceAttribution } from "../../components/LeadSource";
import { messages } from "./messages";

const NO_TEXT = "—";

/** How the client came to the business. */
export function ClientLeadSource({
	sourceAttributes,
}: {
	sourceAttributes?: SourceAttribution | null;
}) {
	const { formatMessage } = useIntl();
	const hasReferrals = useFeature({ feature: "marketing_client_referrals" }).enabled;
	const source = sourceAttributes?.source;
	return (
		<Content spacing="none" childSpacing="small">
			<TitledDetail
				title={formatMessage(messages.leadAttributeTitle)}
				displayText={getSourceLabel(sourceAttributes) || NO_TEXT}
			/>
			{hasReferrals && sourceAttributes?.sourceText === REFERRAL ? (
				<TitledDetail
					title={formatMessage(messages.referredByTitle)}
					displayText={(source?.__typename === "Client" && source.name) || NO_TEXT}
				/>
			) : null}
		</Content>
	);
}

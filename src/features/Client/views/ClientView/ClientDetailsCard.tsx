import { useIntl } from "react-intl";
import { CustomFieldDisplay } from "@/components/CustomField";
import { EditableBlock } from "@/components/EditableBlock";
import type { ClientRecord } from "@/hooks/useClientQuery";
import { CLIENT_UPSERT_ROUTE, open } from "@/navigation/routes";
import { Card, Content, Text } from "@/tessaline";
import { ClientSectionEnum } from "../../utils/sections";
import { ClientLeadSource } from "./ClientLeadSource";
import { messages } from "./messages";

interface ClientDetailsCardProps {
	client: ClientRecord;
	editPermissions: boolean;
	canViewSourceAttribution?: boolean;
}

/** The person behind a company, or a person's company: what the client's name lacks. */
function getSecondaryName({
	firstName,
	lastName,
	companyName,
	isCompany,
}: Pick<ClientRecord, "firstName" | "lastName" | "companyName" | "isCompany">): string {
	const personName = [firstName, lastName].filter(Boolean).join(" ");
	const isNamedAfterCompany = Boolean(companyName) && (isCompany || !personName);
	return isNamedAfterCompany ? personName : (companyName ?? "");
}

export function ClientDetailsCard({
	client,
	editPermissions,
	canViewSourceAttribution = false,
}: ClientDetailsCardProps) {
	const { formatMessage } = useIntl();
	const secondaryName = getSecondaryName(client);
	const openForm = () =>
		open(CLIENT_UPSERT_ROUTE, { section: ClientSectionEnum.Client, clientId: client.id });
	return (
		<Card accessibilityLabel={formatMessage(messages.basicInfoCardA11YLabel)}>
			<EditableBlock
				title={client.name}
				editLabel={`${formatMessage(messages.editButton)} ${client.name}`}
				onEdit={editPermissions ? openForm : undefined}
				observability-label="CLIENT_NAME"
			>
				<Content spacing="none" childSpacing="small">
					{secondaryName ? (
						<Text variation="heading" emphasis="strong">
							{secondaryName}
						</Text>
					) : null}
					{editPermissions && canViewSourceAttribution ? (
						<ClientLeadSource sourceAttributes={client.sourceAttribution} />
					) : null}
					{client.customFields.length > 0 ? (
						<CustomFieldDisplay customFields={client.customFields} />
					) : null}
				</Content>
			</EditableBlock>
		</Card>
	);
}

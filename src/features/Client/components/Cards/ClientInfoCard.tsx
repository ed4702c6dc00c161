/*
 * Groups the client's name, lead source and custom fields in one card. It takes no props and reads
 * the surrounding `react-hook-form` context, so it has to be rendered inside a form provider.
 */
import { useFormContext } from "react-hook-form";
import { View } from "react-native";
import { CustomFieldFormField } from "@/components/CustomField";
import { IconContainer } from "@/components/IconContainer";
import { Card, Content, FormField } from "@/tessaline";
import { useClientViewPermissions } from "../../hooks";
import { ClientName } from "../ClientFields";
import { LeadSourceAction } from "../LeadSource";

/** Edits who a client is, and the fields that the business added to its clients. */
export function ClientInfoCard() {
	const { canManageLeadSources } = useClientViewPermissions();
	const { getValues } = useFormContext();
	// `getValues` reads without subscribing, so a change to `customFields` alone doesn't render
	// the card again. Without a list the comparison is with `undefined` and gives false.
	const hasCustomFields = getValues("customFields")?.length > 0;
	return (
		<Card>
			<Content>
				<View>
					<ClientName isCreate={false} />
					{canManageLeadSources || hasCustomFields ? (
						<IconContainer icon="textBox">
							<FormField name="sourceAttribution">
								{({ value, onChange }) => (
									<LeadSourceAction leadSource={value} onSelectChange={onChange} />
								)}
							</FormField>
							{hasCustomFields ? <CustomFieldFormField wrapInContent /> : null}
						</IconContainer>
					) : null}
				</View>
			</Content>
		</Card>
	);
}

import { Fragment, type ReactNode, useMemo } from "react";
import { View } from "react-native";
import { type CustomFieldValue, isFilledIn } from "@/components/CustomField";
import { buildThemedStyles } from "@/tessaline";
import { AdditionalClientFields, Divider, Emails, Phones } from "../../components/ClientFields";
import { LeadSourceAction, type SourceAttribution } from "../../components/LeadSource";
import { type UpdateClient, useClientViewPermissions } from "../../hooks";
import type { ClientCreateState, EmailEntry, PhoneEntry } from "../../utils/clientCreate";

interface ContactSectionsProps {
	client: ClientCreateState;
	update: UpdateClient;
	/** Marks a change made without typing. */
	markChanged: () => void;
	autoFocus: boolean;
	isRestored: boolean;
	/** Leaves out the lead source, as at a point of sale. */
	isReduced: boolean;
}

interface Section {
	key: string;
	beginsCard: boolean;
	fields: ReactNode;
}

/**
 * A new client's numbers, e-mail addresses, lead source and custom fields. They share one card as long as it holds only
 * buttons; numbers and addresses get cards of their own.
 */
export function ContactSections({
	client,
	update,
	markChanged,
	autoFocus,
	isRestored,
	isReduced,
}: ContactSectionsProps) {
	const styles = useStyles();
	const { canManageLeadSources } = useClientViewPermissions();
	const { phones, emails, clientCustomFields } = client;
	const handlers = useMemo(
		() => ({
			changePhones: (phones: PhoneEntry[]) => update({ phones }),
			changeEmails: (emails: EmailEntry[]) => update({ emails }),
			changeCustomFields: (clientCustomFields: CustomFieldValue[]) =>
				update({ clientCustomFields }),
			changeLeadSource(sourceAttributes: SourceAttribution) {
				markChanged();
				update({ sourceAttributes });
			},
		}),
		[update, markChanged],
	);

	const hasPhones = phones.length > 0;
	const hasEmails = emails.length > 0;
	const sections: Section[] = [
		{
			key: "phones",
			beginsCard: true,
			fields: <Phones phones={phones} autoFocus={autoFocus} onChange={handlers.changePhones} />,
		},
		{
			key: "emails",
			beginsCard: hasPhones,
			fields: <Emails emails={emails} autoFocus={autoFocus} onChange={handlers.changeEmails} />,
		},
	];
	if (canManageLeadSources && !isReduced)
		sections.push({
			key: "leadSource",
			beginsCard: hasPhones && hasEmails,
			fields: (
				<LeadSourceAction
					leadSource={client.sourceAttributes}
					onSelectChange={handlers.changeLeadSource}
					useIconContainer
				/>
			),
		});
	if (clientCustomFields.length > 0)
		sections.push({
			key: "customFields",
			beginsCard: hasEmails,
			fields: (
				<AdditionalClientFields
					customFields={clientCustomFields}
					autoFocus={autoFocus}
					shouldReveal={isRestored && clientCustomFields.some(isFilledIn)}
					onChangeCustomFields={handlers.changeCustomFields}
				/>
			),
		});

	return sections.map(({ key, beginsCard, fields }, index) => {
		const nextSection = sections[index + 1];
		const endsCard = !nextSection || nextSection.beginsCard;
		return (
			<Fragment key={key}>
				{beginsCard && index > 0 ? <Divider /> : null}
				<View
					style={[styles.section, beginsCard && styles.firstOfCard, endsCard && styles.lastOfCard]}
				>
					{fields}
				</View>
			</Fragment>
		);
	});
}

const useStyles = buildThemedStyles((tokens) => ({
	section: { paddingHorizontal: tokens["space-base"], backgroundColor: tokens["color-surface"] },
	firstOfCard: { paddingTop: tokens["space-base"] },
	lastOfCard: { paddingBottom: tokens["space-small"] },
}));

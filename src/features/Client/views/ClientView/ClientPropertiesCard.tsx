import { useIntl } from "react-intl";
import { View } from "react-native";
import { AddressOptions } from "@/components/AddressOptions";
import { CustomFieldDisplay } from "@/components/CustomField";
import { EditableBlock } from "@/components/EditableBlock";
import { TitledDetail } from "@/components/TitledDetail";
import type { ClientProperty } from "@/hooks/useClientQuery";
import { CLIENT_PROPERTIES_ROUTE, open } from "@/navigation/routes";
import { ActionItem, buildThemedStyles, Card, Content, InlineLabel } from "@/tessaline";
import { usePropertyForm } from "../../hooks";
import { getTaxPercentage } from "../../utils/getTaxPercentage";
import { messages } from "./messages";

interface ClientPropertiesCardProps {
	properties: readonly ClientProperty[];
	clientId: string;
	/** For properties without a rate of their own. */
	defaultTaxRate?: number;
	editPermissions: boolean;
	/** The property to show in place of the first. */
	displayPropertyId?: string;
}

/** One of the client's properties, and a link to the others. */
export function ClientPropertiesCard({
	properties,
	clientId,
	defaultTaxRate,
	editPermissions,
	displayPropertyId,
}: ClientPropertiesCardProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const displayedProperty = properties.find(({ id }) => id === displayPropertyId) ?? properties[0];
	const { openPropertyForm } = usePropertyForm(clientId, properties);
	return (
		<Card
			accessibilityLabel={formatMessage(messages.propertyCardA11YLabel)}
			footer={
				properties.length > 1
					? {
							title: formatMessage(messages.viewAll),
							onPress: () => open(CLIENT_PROPERTIES_ROUTE, { clientId }),
						}
					: undefined
			}
		>
			<ActionItem
				title={formatMessage(messages.propertyCardTitle, { propertyCount: properties.length })}
				actionIcon="plus2"
				onPress={editPermissions ? () => openPropertyForm() : undefined}
			/>
			{displayedProperty ? (
				<View style={[styles.property, properties.length === 1 && styles.last]}>
					<Property
						property={displayedProperty}
						defaultTaxRate={defaultTaxRate}
						onEdit={editPermissions ? () => openPropertyForm(displayedProperty) : undefined}
					/>
				</View>
			) : null}
		</Card>
	);
}

interface PropertyProps {
	property: ClientProperty;
	defaultTaxRate?: number;
	onEdit?: () => void;
}

function Property({ property, defaultTaxRate, onEdit }: PropertyProps) {
	const { formatMessage } = useIntl();
	const { address, name, customFields, isBillingAddress } = property;
	const taxPercentage = getTaxPercentage(property, defaultTaxRate);
	return (
		<EditableBlock
			editLabel={`${formatMessage(messages.editButton)} ${address.street1 ?? ""}`}
			onEdit={onEdit}
			observability-label="CLIENT_PROPERTY"
		>
			<Content spacing="none" childSpacing="small">
				{isBillingAddress ? (
					<InlineLabel color="lightBlue" size="small" transform="none">
						{formatMessage(messages.billingIndicator)}
					</InlineLabel>
				) : null}
				<AddressOptions address={address} name={name} />
				{taxPercentage !== undefined ? (
					<TitledDetail title={formatMessage(messages.taxRate)} displayText={`${taxPercentage}%`} />
				) : null}
				{customFields.length > 0 ? <CustomFieldDisplay customFields={customFields} /> : null}
			</Content>
		</EditableBlock>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	property: {
		marginTop: tokens["space-slim"] - tokens["space-base"],
		marginHorizontal: tokens["space-base"],
		borderWidth: tokens["border-base"],
		borderColor: tokens["color-border"],
		borderRadius: tokens["radius-base"],
		backgroundColor: tokens["color-surface"],
		...tokens["shadow-low"],
	},
	last: { marginBottom: tokens["space-base"] },
}));

import { memo } from "react";
import { ScrollView, View } from "react-native";
import { AdditionalContacts } from "@/components/AdditionalContacts";
import { ClientContactDetailsCard } from "@/components/ClientContactDetailsCard";
import type { ClientRecord } from "@/hooks/useClientQuery";
import { useFeature } from "@/hooks/useFeature";
import { refreshControl, usePullToRefresh } from "@/hooks/usePullToRefresh";
import { useVoiceAIRefresh } from "@/hooks/useVoiceAIRefresh";
import { buildThemedStyles } from "@/tessaline";
import { ClientBillingAddressCard } from "./ClientBillingAddressCard";
import { ClientDetailsCard } from "./ClientDetailsCard";
import { ClientPropertiesCard } from "./ClientPropertiesCard";
import { getBillingAddressMatchesProperty } from "./getBillingAddressMatchesProperty";
import { useScrollToProperty } from "./useScrollToProperty";

interface ClientOverviewProps {
	client: ClientRecord;
	defaultTaxRate?: number;
	displayPropertyId?: string;
	canEdit: boolean;
	/** Whether to show how the client came to the business. */
	showLeadSource?: boolean;
	refetchClient: () => unknown;
}

/** The client's name, address and contact details. */
export const ClientOverview = memo(function ClientOverview({
	client,
	defaultTaxRate,
	displayPropertyId,
	canEdit,
	showLeadSource = true,
	refetchClient,
}: ClientOverviewProps) {
	const styles = useStyles();
	const hasLeadAttribution = useFeature({ feature: "lead_attribution" }).enabled;
	const pull = usePullToRefresh(refetchClient);
	const { scrollViewProps, onPropertiesMove } = useScrollToProperty(displayPropertyId);
	useVoiceAIRefresh(refetchClient);

	const { billingAddress, contacts } = client;
	const properties = client.properties.map((property) => ({
		...property,
		isBillingAddress: getBillingAddressMatchesProperty(billingAddress, property),
	}));
	const shouldShowBillingAddress =
		properties.length > 1 || !properties.some(({ isBillingAddress }) => isBillingAddress);
	return (
		<ScrollView
			{...scrollViewProps}
			refreshControl={refreshControl(pull)}
			contentContainerStyle={styles.bands}
		>
			{/* Browsers report a new height, not a new position: the height of this card gives the position of the next. */}
			<View
				onLayout={({ nativeEvent }) =>
					onPropertiesMove(nativeEvent.layout.height + styles.bands.rowGap)
				}
			>
				<ClientDetailsCard
					client={client}
					editPermissions={canEdit}
					canViewSourceAttribution={showLeadSource && hasLeadAttribution}
				/>
			</View>
			<ClientPropertiesCard
				properties={properties}
				clientId={client.id}
				defaultTaxRate={defaultTaxRate}
				editPermissions={canEdit}
				displayPropertyId={displayPropertyId}
			/>
			{billingAddress && shouldShowBillingAddress ? (
				<ClientBillingAddressCard
					billingAddress={billingAddress}
					clientId={client.id}
					editPermissions={canEdit}
				/>
			) : null}
			<ClientContactDetailsCard
				clientId={client.id}
				phones={client.phones}
				emails={client.emails}
				editPermissions={canEdit}
			/>
			{contacts.totalCount > 0 ? <AdditionalContacts contacts={contacts.nodes} /> : null}
		</ScrollView>
	);
});

const useStyles = buildThemedStyles((tokens) => ({
	bands: {
		rowGap: tokens["space-small"],
		// Leaves room for the round "+" button below the last row.
		paddingBottom: tokens["space-extravagant"] + tokens["space-slim"],
	},
}));
